package com.kolva.http

import com.facebook.react.modules.network.OkHttpClientFactory
import com.facebook.react.modules.network.OkHttpClientProvider
import java.io.IOException
import java.util.concurrent.atomic.AtomicBoolean
import okhttp3.ConnectionPool
import okhttp3.Interceptor
import okhttp3.OkHttpClient
import okhttp3.Request
import okhttp3.Response

/** The app marks with it what changes something at the bank. The mark itself isn't sent. */
private const val ONCE = "X-Send-Once"

/** They tell who the customer is, or open their accounts. */
private val PERSONAL = listOf("Cookie", "Device-Dna", "UserId")

/**
 * All requests of the app go through this client. It keeps nothing on the device, and sends what has a body or the
 * mark at most once: by itself, OkHttp sends it again when the connection breaks, and one payment becomes two. What
 * only reads is still sent again, since servers close the connections that a customer has left idle.
 */
object BankHttpClient : OkHttpClientFactory {
  private val connections = ConnectionPool()

  /** This builder has React Native's cookie jar and, unlike the one that takes a context, no cache. */
  override fun createNewNetworkModuleClient(): OkHttpClient =
    OkHttpClientProvider.createClientBuilder()
      .connectionPool(connections)
      .addInterceptor(TicketOffice(connections))
      .addNetworkInterceptor(TicketGate)
      .build()
}

/** Goes along with a request, also where servers send it on to. */
private class Ticket(private val isSingle: Boolean) {
  private val isUsed = AtomicBoolean()

  /** Another server has had the request. It may send it back to the bank with a wish of its own. */
  @Volatile var hasLeftHome = false

  fun use() {
    if (isUsed.getAndSet(true) && isSingle) throw IOException("The request has been sent already.")
  }
}

private class TicketOffice(private val connections: ConnectionPool) : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val isMarked = request.header(ONCE) != null
    // A connection that the server has closed meanwhile would leave the customer in doubt about a payment.
    if (isMarked) connections.evictAll()
    val ticket = Ticket(isSingle = isMarked || request.body != null)
    return chain.proceed(request.newBuilder().removeHeader(ONCE).tag(Ticket::class.java, ticket).build())
  }
}

/** Stands between OkHttp's own attempts and the server. */
private object TicketGate : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val ticket = request.tag(Ticket::class.java)!!
    ticket.use()
    val home = chain.call().request().url
    if (request.url.host != home.host || (home.isHttps && !request.isHttps)) ticket.hasLeftHome = true
    return chain.proceed(if (ticket.hasLeftHome) request.withoutCustomer() else request)
  }

  private fun Request.withoutCustomer(): Request =
    newBuilder().apply { PERSONAL.forEach { removeHeader(it) } }.build()
}
