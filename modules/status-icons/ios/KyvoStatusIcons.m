#import <UIKit/UIKit.h>
#import <objc/runtime.h>

/**
 * The app says how clock and battery are coloured, and its outermost controller knows. But the library that holds the
 * screens has iOS ask these instead, and they answer "dark" on any ground. Exchanged once more, the outermost counts.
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
