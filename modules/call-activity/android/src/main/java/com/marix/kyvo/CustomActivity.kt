package com.marix.kyvo

import android.os.Build
import android.os.Bundle
import android.view.WindowManager.LayoutParams
import com.facebook.react.ReactActivity
import java.lang.ref.WeakReference

/** The window of an incoming call. It opens over the lock screen and shares the app's process and its store. */
class CustomActivity : ReactActivity() {
  override fun getMainComponentName(): String = "custom"

  // The saved state isn't passed on, because screens can't be restored from it.
  override fun onCreate(savedInstanceState: Bundle?) {
    showWhenLocked()
    super.onCreate(null)
    shown = WeakReference(this)
  }

  /** Before Android 8.1 the manifest can't ask for this. */
  private fun showWhenLocked() {
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.O_MR1) return
    @Suppress("DEPRECATION")
    window.addFlags(LayoutParams.FLAG_SHOW_WHEN_LOCKED or LayoutParams.FLAG_TURN_SCREEN_ON)
  }

  companion object {
    /** Kept because the call may end while another window is in front. */
    var shown: WeakReference<CustomActivity>? = null
      private set
  }
}
