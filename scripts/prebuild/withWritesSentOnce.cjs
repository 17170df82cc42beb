/**
 * Adds a Kotlin file to the generated Android project and a call to it in the main application.
 * That Kotlin gives React Native's network module its own client factory, whose interceptor wraps
 * the body of a request so that it reports itself as one-shot; requests without a body pass
 * unchanged. The two edits depend on each other: the call does not compile without the file, and
 * the file has no effect without the call.
 */
const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod, withMainApplication } = require('expo/config-plugins');

/**
 * Android's HTTP client repeats a request by itself when the connection breaks after sending, so
 * an order could be placed twice. A body that can be written only once keeps it from that, while
 * requests that only read are still repeated.
 */
const kotlin = (packageName) => `package ${packageName}

import android.content.Context
import com.facebook.react.modules.network.OkHttpClientProvider
import okhttp3.RequestBody
import okio.BufferedSink

fun sendWritesOnce(context: Context) {
  OkHttpClientProvider.setOkHttpClientFactory {
    OkHttpClientProvider.createClientBuilder(context)
      .addInterceptor { chain ->
        val request = chain.request()
        val body = request.body
        if (body == null) {
          chain.proceed(request)
        } else {
          chain.proceed(request.newBuilder().method(request.method, WrittenOnce(body)).build())
        }
      }
      .build()
  }
}

private class WrittenOnce(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()

  override fun contentLength() = body.contentLength()

  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)

  override fun isOneShot() = true
}
`;

const withKotlinFile = (config) =>
  withDangerousMod(config, [
    'android',
    (mod) => {
      // Decides both the folder and the `package` line: `com.example.app` leads to
      // `com/example/app`. The inserted call comes without an import, so it relies on the
      // application class being in this package.
      const packageName = mod.android.package;
      const folder = join(
        mod.modRequest.platformProjectRoot,
        'app/src/main/java',
        ...packageName.split('.'),
      );
      mkdirSync(folder, { recursive: true });
      // Written anew at each run, so a change to the template also reaches a project that exists
      // already.
      writeFileSync(join(folder, 'SendWritesOnce.kt'), kotlin(packageName));
      return mod;
    },
  ]);

const START = 'super.onCreate()';

const withCallAtStart = (config) =>
  withMainApplication(config, (mod) => {
    const { contents } = mod.modResults;
    // A project kept from an earlier run has the call already; a second one would be added without
    // this check.
    if (contents.includes('sendWritesOnce(this)')) return mod;
    if (!contents.includes(START))
      throw new Error('The Android application has no start to extend.');
    mod.modResults.contents = contents.replace(START, `${START}\n    sendWritesOnce(this)`);
    return mod;
  });

module.exports = (config) => withCallAtStart(withKotlinFile(config));
