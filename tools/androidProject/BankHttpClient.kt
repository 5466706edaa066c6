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

/** The app sets this header on requests that change something at the bank. It is removed before sending. */
private const val ONCE = "X-Send-Once"

/** Headers that tell who the customer is, or open their accounts. */
private val PERSONAL = listOf("Cookie", "Device-Dna", "UserId")

/**
 * All requests of the app go through this client. It stores nothing on the device, and sends a request with a body or
 * the header above only once: by itself, OkHttp repeats it when the connection breaks, and the customer pays twice.
 * Requests that only read are repeated, since servers close idle connections.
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

/** Goes along with a request through OkHttp's repetitions and redirections. */
private class Ticket(private val isSingle: Boolean) {
  private val isUsed = AtomicBoolean()

  /**
   * True once another server got the request. It may redirect to the bank with a request of its own making, so the
   * customer's headers stay away from then on.
   */
  @Volatile var hasLeftHome = false

  fun use() {
    if (isUsed.getAndSet(true) && isSingle) throw IOException("The request has been sent already.")
  }
}

private class TicketOffice(private val connections: ConnectionPool) : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val isMarked = request.header(ONCE) != null
    // Start with a new connection: the server may have closed an old one, and nobody would know whether the payment
    // arrived.
    if (isMarked) connections.evictAll()
    val ticket = Ticket(isSingle = isMarked || request.body != null)
    return chain.proceed(request.newBuilder().removeHeader(ONCE).tag(Ticket::class.java, ticket).build())
  }
}

/** OkHttp calls it before each attempt to send a request, repetitions and redirections included. */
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
