#pragma once

class VCKrtlBlockingSocket;

// The users' messages that travel with every poll. This program sends none, and reads past those that come.
void EnviaCorreo(VCKrtlBlockingSocket &socket);
void RecibeCorreo(VCKrtlBlockingSocket &socket);
