#pragma once
#include <QList>
#include <functional>

class VCAlmacen;
class VCKrtlMail;
class VCServidor;
struct VCPeticion;

// Exchanges messages between users. Distributes the messages in the payloads, and replies with those for this program,
// which count as delivered after the reply was written.
void IntercambiaCorreo(VCPeticion &peticion);
// conEllos writes what must be committed together with the messages.
void ReparteCorreo(VCServidor &servidor, quint32 nRemitente, QList<VCKrtlMail> const &mails, std::function<void()> const &conEllos = {});
// Call this when a program has ended. Its messages of the last minute are then delivered again, to another program of
// the user, because he may not have read them.
void DevuelveCorreo(VCAlmacen &almacen, quint32 nFamilia, qint64 nFin);
// Sends an alert to all users with an active development session. nSolo: only to this user, if he has one.
void AlertaADesarrolladores(VCServidor &servidor, QString const &szAsunto, QString const &szTexto, quint32 nSolo = 0);
