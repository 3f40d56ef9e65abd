#import <React/RCTHTTPRequestHandler.h>

/**
 * When a connection that was used before breaks, iOS may send the request once more by itself, though the cloud may have
 * carried it out: a second impulse turns a gate back. A body that is read from a stream can't be sent again.
 */
@interface KyvoRequests : NSObject
@end

@implementation KyvoRequests

+ (void)load
{
  RCTSetCustomHTTPRequestInterceptor(^NSURLRequest *(NSURLRequest *request) {
    NSData *body = request.HTTPBody;
    if (body == nil) {
      return nil;
    }
    NSMutableURLRequest *sentOnce = [request mutableCopy];
    sentOnce.HTTPBodyStream = [NSInputStream inputStreamWithData:body];
    // The body would otherwise go out in chunks, which not every server accepts.
    [sentOnce setValue:@(body.length).stringValue forHTTPHeaderField:@"Content-Length"];
    return sentOnce;
  });
}

@end
