import Foundation
import Security

/// Deletes the secrets that an earlier installation has left: the keychain outlives the app, and the phone may have
/// another owner by now.
func forgetEarlierInstallation() {
  let settings = UserDefaults.standard
  let mark = "isInstalled"
  if settings.bool(forKey: mark) { return }
  settings.set(true, forKey: mark)
  // After an update from a version that didn't set the mark, what the app has stored is still there.
  if hasStoredSettings() { return }
  // The names under which expo-secure-store keeps them.
  for service in ["app", "app:auth", "app:no-auth"] {
    let secrets: [CFString: Any] = [kSecClass: kSecClassGenericPassword, kSecAttrService: service]
    SecItemDelete(secrets as CFDictionary)
  }
}

/// Looks where the library for settings keeps them, and kept them in earlier versions.
private func hasStoredSettings() -> Bool {
  let files = FileManager.default
  let support = files.urls(for: .applicationSupportDirectory, in: .userDomainMask)
    .map { $0.appendingPathComponent(Bundle.main.bundleIdentifier ?? "") }
  let documents = files.urls(for: .documentDirectory, in: .userDomainMask)
  return (support + documents).contains { folder in
    files.fileExists(atPath: folder.appendingPathComponent("RCTAsyncLocalStorage_V1").path)
  }
}
