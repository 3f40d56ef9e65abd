package com.marix.kyvo

import android.content.Context
import android.net.wifi.WifiManager
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.IOException
import java.net.DatagramPacket
import java.net.DatagramSocket
import java.net.InetSocketAddress
import java.net.SocketAddress
import java.util.concurrent.ConcurrentHashMap
import java.util.concurrent.atomic.AtomicInteger
import kotlin.concurrent.thread

private const val LARGEST_DATAGRAM = 65507

class UdpModule : Module() {
  private val sockets = ConcurrentHashMap<Int, DatagramSocket>()
  private val lastNumber = AtomicInteger()

  override fun definition() = ModuleDefinition {
    Name("Udp")
    Events("datagram", "failure")

    Function("open") { port: Int ->
      val socket = bind(port)
      val number = lastNumber.incrementAndGet()
      sockets[number] = socket
      thread(name = "udp-$port") { receive(number, socket) }
      number
    }

    Function("close") { number: Int ->
      sockets.remove(number)?.close()
    }

    OnDestroy {
      sockets.values.forEach { it.close() }
      sockets.clear()
    }
  }

  private fun bind(port: Int): DatagramSocket {
    val socket = DatagramSocket(null as SocketAddress?)
    try {
      socket.reuseAddress = true
      socket.bind(InetSocketAddress(port))
      return socket
    } catch (error: IOException) {
      socket.close()
      throw error
    }
  }

  private fun receive(number: Int, socket: DatagramSocket) {
    // Without the lock many phones drop what is sent to the whole network.
    val lock = multicastLock()
    val packet = DatagramPacket(ByteArray(LARGEST_DATAGRAM), LARGEST_DATAGRAM)
    try {
      lock?.acquire()
      while (true) {
        packet.length = LARGEST_DATAGRAM
        socket.receive(packet)
        val text = String(packet.data, 0, packet.length, Charsets.UTF_8)
        sendEvent("datagram", mapOf("socket" to number, "address" to packet.address.hostAddress, "text" to text))
      }
    } catch (error: IOException) {
      // Closing the socket ends the wait as well: only a socket still in use has failed.
      if (sockets.remove(number) != null) {
        socket.close()
        sendEvent("failure", mapOf("socket" to number, "reason" to error.message))
      }
    } finally {
      if (lock?.isHeld == true) lock.release()
    }
  }

  private fun multicastLock(): WifiManager.MulticastLock? {
    val wifi = appContext.reactContext?.applicationContext?.getSystemService(Context.WIFI_SERVICE) as? WifiManager
    return wifi?.createMulticastLock("udp")
  }
}
