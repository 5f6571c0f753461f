import android.content.Context
import com.facebook.react.modules.network.OkHttpClientProvider
import okhttp3.Interceptor
import okhttp3.RequestBody
import okhttp3.Response
import okio.BufferedSink

/**
 * If a connection breaks before the answer has begun, OkHttp sends the request again by itself, which would take a
 * payment twice. It doesn't do that if the body can be sent only once, so every body is wrapped in `OneShot`. Requests
 * without a body, and attempts to connect, still get their second try.
 */
object SendOnce : Interceptor {
  /** Has to run before React Native loads: its requests, and those of `fetch`, take their clients from here. */
  fun install(context: Context) {
    // All clients share one cache, since two caches in the same folder would spoil each other.
    val cache = OkHttpClientProvider.createClientBuilder(context).build().cache
    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder().cache(cache).addInterceptor(SendOnce).build()
    }
  }

  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val body = request.body ?: return chain.proceed(request)
    return chain.proceed(request.newBuilder().method(request.method, OneShot(body)).build())
  }

  private class OneShot(private val body: RequestBody) : RequestBody() {
    override fun contentType() = body.contentType()
    override fun contentLength() = body.contentLength()
    override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
    override fun isOneShot() = true
  }
}
