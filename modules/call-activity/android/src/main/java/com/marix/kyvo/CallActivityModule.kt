package com.marix.kyvo

import android.app.Activity
import android.content.Intent
import android.net.Uri
import android.os.Build
import android.os.Handler
import android.os.Looper
import android.provider.Settings
import android.view.WindowManager.LayoutParams
import expo.modules.kotlin.Promise
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class CallActivityModule : Module() {
  /** The windows that stay awake, by whoever wants it. */
  private val awake = mutableMapOf<String, Activity>()

  override fun definition() = ModuleDefinition {
    Name("CallActivity")
    Events("reopened")

    // A ring opens the window with the name of its component; a press on the notification of a call only leads back.
    OnNewIntent { intent ->
      val isForCall = intent.component?.className == CustomActivity::class.java.name
      if (isForCall && intent.hasExtra("mainComponent")) sendEvent("reopened")
    }

    Function("isInFront") {
      appContext.currentActivity is CustomActivity
    }

    AsyncFunction("wait") { milliseconds: Double, promise: Promise ->
      Handler(Looper.getMainLooper()).postDelayed({ promise.resolve() }, milliseconds.toLong())
    }

    Function("keepAwake") { holder: String ->
      appContext.currentActivity?.let { window ->
        awake[holder] = window
        window.runOnUiThread { window.window.addFlags(LayoutParams.FLAG_KEEP_SCREEN_ON) }
      }
    }

    // Another window may be in front by now.
    Function("letSleep") { holder: String ->
      awake.remove(holder)?.takeIf { it !in awake.values }?.let { window ->
        window.runOnUiThread { window.window.clearFlags(LayoutParams.FLAG_KEEP_SCREEN_ON) }
      }
    }

    Function("finish") {
      CustomActivity.shown?.get()?.let { call -> call.runOnUiThread { call.finish() } }
    }

    // Android 14 lets the user decide whether a notification may fill the screen.
    Function("openSettings") {
      val activity = appContext.currentActivity
      if (activity != null && Build.VERSION.SDK_INT >= Build.VERSION_CODES.UPSIDE_DOWN_CAKE) {
        val address = Uri.parse("package:${activity.packageName}")
        activity.startActivity(Intent(Settings.ACTION_MANAGE_APP_USE_FULL_SCREEN_INTENT, address))
      }
    }
  }
}
