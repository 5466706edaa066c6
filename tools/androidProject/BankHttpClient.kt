package com.kolva.http

import com.facebook.react.modules.network.OkHttpClientFactory
import com.facebook.react.modules.network.OkHttpClientProvider
import okhttp3.Interceptor
import okhttp3.OkHttpClient
import okhttp3.RequestBody
import okhttp3.Response
import okio.BufferedSink

/**
 * All requests of the app go through this client. It keeps nothing on the device, and sends what has a body at most
 * once: by itself, OkHttp sends it again when the connection breaks, and one payment becomes two. What only reads is
 * still sent again, since servers close the connections that a customer has left idle.
 */
object BankHttpClient : OkHttpClientFactory {
  /** This builder has React Native's cookie jar and, unlike the one that takes a context, no cache. */
  override fun createNewNetworkModuleClient(): OkHttpClient =
    OkHttpClientProvider.createClientBuilder().addInterceptor(SendOnce).build()
}

private object SendOnce : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val body = request.body ?: return chain.proceed(request)
    return chain.proceed(request.newBuilder().method(request.method, OneShotBody(body)).build())
  }
}

private class OneShotBody(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
  override fun isOneShot() = true
}
