#import <UIKit/UIKit.h>
#import <objc/runtime.h>

/**
 * The app's outermost view controller knows how the app wants clock and battery coloured. But the library for screens
 * has exchanged a method, so that iOS asks each screen instead, and these always say "dark". This undoes the exchange.
 */
@interface KyvoStatusIcons : NSObject
@end

@implementation KyvoStatusIcons

+ (void)load
{
  Class controller = UIViewController.class;
  method_exchangeImplementations(
      class_getInstanceMethod(controller, @selector(childViewControllerForStatusBarStyle)),
      class_getInstanceMethod(
          controller, NSSelectorFromString(@"reactNativeScreensChildViewControllerForStatusBarStyle")));
}

@end
