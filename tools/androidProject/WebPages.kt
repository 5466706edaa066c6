package com.kolva.web

import android.content.Context
import android.graphics.Bitmap
import android.webkit.CookieManager
import android.webkit.GeolocationPermissions
import android.webkit.PermissionRequest
import android.webkit.WebChromeClient
import android.webkit.WebStorage
import androidx.webkit.WebStorageCompat
import androidx.webkit.WebViewFeature
import com.facebook.react.ReactPackage
import com.facebook.react.ViewManagerOnDemandReactPackage
import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.uimanager.ThemedReactContext
import com.facebook.react.uimanager.ViewManager
import com.reactnativecommunity.webview.RNCWebChromeClient
import com.reactnativecommunity.webview.RNCWebView
import com.reactnativecommunity.webview.RNCWebViewManager
import com.reactnativecommunity.webview.RNCWebViewManagerImpl
import com.reactnativecommunity.webview.RNCWebViewManagerImpl.Companion.NAME
import com.reactnativecommunity.webview.RNCWebViewWrapper

/** Must be the first package in the list, so that React Native gets web views from here and not from the library. */
class WebPages : ReactPackage, ViewManagerOnDemandReactPackage {
  override fun getViewManagerNames(reactContext: ReactApplicationContext) = listOf(NAME)

  override fun createViewManager(
    reactContext: ReactApplicationContext,
    viewManagerName: String,
  ): ViewManager<in Nothing, in Nothing>? = if (viewManagerName == NAME) WebPageManager() else null

  override fun createViewManagers(
    reactContext: ReactApplicationContext
  ): List<ViewManager<in Nothing, in Nothing>> = emptyList()
}

/**
 * Deletes the photos and films that customers have made for web pages: the library never does. Call it at each start,
 * too, as the camera may have written one after the system had ended the app.
 */
fun forgetPhotographs(context: Context) {
  val taken = context.getExternalFilesDir(null)?.listFiles { file -> file.name.matches(Regex("(image|video)-.*")) }
  taken?.forEach { file -> file.delete() }
}

/**
 * Deletes what web pages have stored, such as a login, when the last one closes. The next customer must not find it.
 */
private class WebPageManager : RNCWebViewManager() {
  private var openPages = 0

  override fun createViewInstance(context: ThemedReactContext): RNCWebViewWrapper {
    // Delete it before the first page, too: the system may have ended the app while a page was open.
    if (openPages++ == 0) forgetPages(context)
    return RNCWebViewManagerImpl(true).createViewInstance(context, WebPage(context))
  }

  override fun onDropViewInstance(view: RNCWebViewWrapper) {
    super.onDropViewInstance(view)
    if (--openPages == 0) forgetPages(view.context)
  }

  private fun forgetPages(context: Context) {
    forgetPhotographs(context)
    val storage = WebStorage.getInstance()
    if (WebViewFeature.isFeatureSupported(WebViewFeature.DELETE_BROWSING_DATA)) {
      WebStorageCompat.deleteBrowsingData(storage) {}
    } else {
      storage.deleteAllData()
      CookieManager.getInstance().removeAllCookies(null)
    }
  }
}

private class WebPage(context: ThemedReactContext) : RNCWebView(context) {
  /** The library sets its own client, again and again: put ours in its place each time. */
  override fun setWebChromeClient(client: WebChromeClient?) =
    super.setWebChromeClient(client?.let { WebPageClient(this) })
}

/** Denies web pages the camera and the location. The library would allow them whatever the app itself may use. */
private class WebPageClient(page: RNCWebView) : RNCWebChromeClient(page) {
  override fun onPermissionRequest(request: PermissionRequest) = request.deny()

  override fun onGeolocationPermissionsShowPrompt(origin: String, callback: GeolocationPermissions.Callback) =
    callback.invoke(origin, false, false)

  /** Without a picture, some versions of the system's web view crash before a film begins. */
  override fun getDefaultVideoPoster(): Bitmap = Bitmap.createBitmap(1, 1, Bitmap.Config.ARGB_8888)
}
