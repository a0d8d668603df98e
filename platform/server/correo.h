#pragma once
#include <QList>
#include <functional>

class VCAlmacen;
class VCKrtlMail;
class VCServidor;
struct VCPeticion;

// Messages between users. The payloads of the request go to their recipients' running programs; what waits for this one is
// its reply, and counts as delivered when that has been written.
void IntercambiaCorreo(VCPeticion &peticion);
// conEllos writes what must hold exactly when they are sent.
void ReparteCorreo(VCServidor &servidor, quint32 nRemitente, QList<VCKrtlMail> const &mails, std::function<void()> const &conEllos = {});
// What a program got in its last minute may have had no reader: the user's next one is given it again.
void DevuelveCorreo(VCAlmacen &almacen, quint32 nFamilia, qint64 nFin);
// The server's own alert, to all who are developing, or to that user if he is.
void AlertaADesarrolladores(VCServidor &servidor, QString const &szAsunto, QString const &szTexto, quint32 nSolo = 0);
