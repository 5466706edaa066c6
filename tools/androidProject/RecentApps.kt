package com.kolva.window

import android.app.Activity
import android.app.Application
import android.os.Build
import android.os.Bundle
import android.view.WindowManager.LayoutParams.FLAG_SECURE

/**
 * Keeps balances and codes out of the picture that the system's list of recent apps shows. The customer can still take
 * a picture of the screen, as of a receipt.
 */
object RecentApps : Application.ActivityLifecycleCallbacks {
  private val hasSetting = Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU

  override fun onActivityCreated(activity: Activity, state: Bundle?) {
    if (hasSetting) activity.setRecentsScreenshotEnabled(false)
  }

  /** Before Android 13 only FLAG_SECURE helps. It forbids screenshots, too, so it is set only while the app is left. */
  override fun onActivityPaused(activity: Activity) {
    if (!hasSetting) activity.window.addFlags(FLAG_SECURE)
  }

  override fun onActivityResumed(activity: Activity) {
    if (!hasSetting) activity.window.clearFlags(FLAG_SECURE)
  }

  override fun onActivityStarted(activity: Activity) = Unit

  override fun onActivityStopped(activity: Activity) = Unit

  override fun onActivitySaveInstanceState(activity: Activity, state: Bundle) = Unit

  override fun onActivityDestroyed(activity: Activity) = Unit
}
