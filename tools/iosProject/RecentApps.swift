import UIKit

/// Keeps balances and codes out of the picture that the system's list of recent apps shows: a plain view lies over the
/// window while the app isn't active.
@MainActor
final class RecentApps: NSObject {
  private static let shared = RecentApps()
  private var cover: UIView?

  static func hide() {
    let center = NotificationCenter.default
    center.addObserver(
      shared, selector: #selector(layCover), name: UIApplication.willResignActiveNotification, object: nil)
    center.addObserver(
      shared, selector: #selector(removeCover), name: UIApplication.didBecomeActiveNotification, object: nil)
  }

  @objc private func layCover() {
    removeCover()
    guard let window = (UIApplication.shared.delegate as? AppDelegate)?.window else { return }
    let cover = UIView(frame: window.bounds)
    cover.backgroundColor = .white
    window.addSubview(cover)
    self.cover = cover
  }

  @objc private func removeCover() {
    cover?.removeFromSuperview()
    cover = nil
  }
}
