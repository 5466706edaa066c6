internal import Expo
internal import ExpoQuickActions
import UIKit

/// Opens the app's window. An app that Xcode 27 has built doesn't start without it.
@objc(SceneDelegate)
final class SceneDelegate: ExpoAppSceneDelegate {
  override func scene(
    _ scene: UIScene, willConnectTo session: UISceneSession, options: UIScene.ConnectionOptions
  ) {
    // The library for shortcuts looks for the one that has started the app only where iPhones named it before.
    if let shortcut = options.shortcutItem {
      _ = ExpoQuickActionsAppDelegate().application(
        UIApplication.shared, didFinishLaunchingWithOptions: [.shortcutItem: shortcut])
    }
    super.scene(scene, willConnectTo: session, options: options)
  }
}
