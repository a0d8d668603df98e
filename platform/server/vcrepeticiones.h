#pragma once
#include <QByteArray>
#include <QHash>
#include <QMutex>
#include <QWaitCondition>
#include <functional>
#include <memory>

class VCAlmacen;

// The last reply of each connection to a command that must not run twice. If a client has lost the reply, it repeats the
// command and gets the same reply. If the command is still running, it waits for its end.
class VCRepeticiones
{
public:
    struct Entrada {
        QByteArray peticion;                 // digest of command line and payload, key included
        QByteArray respuesta;
        bool bAcabada = false;
        qint64 nOlvida = 0;                  // when to delete it, seconds since 1970; 0: connection open
    };
    using EntradaPtr = std::shared_ptr<Entrada>;

    void Recupera(VCAlmacen &almacen);                   // reads replies from before a restart
    EntradaPtr Empieza(QByteArray const &peticion);
    void Acaba(EntradaPtr const &pEntrada, QByteArray const &respuesta);         // stores the reply; ignores a second one
    void Olvida(EntradaPtr const &pEntrada);             // call at the client's next command: it has got the reply
    void AcabaConexion(EntradaPtr const &pEntrada);      // keeps the entry for ten more minutes
    // False: there was no such command. If the command is still running, waits for its end
    // and calls espera every ten seconds.
    bool Busca(QByteArray const &peticion, QByteArray &respuesta, std::function<void()> const &espera);

    // Stores the reply in the database, in case the server crashes. The caller must have a VCEscritura. Each connection has
    // one row. bAcabada false: the command is still running, so the row doesn't expire.
    void Guarda(VCAlmacen &almacen, int nConexion, QByteArray const &peticion, QByteArray const &respuesta, bool bAcabada);
    void Borra(VCAlmacen &almacen, int nConexion);       // only with a VCEscritura
    // Call this before a long command. If the server crashes during the command, the stored reply to an earlier
    // equal one must not be taken for its reply.
    void OlvidaGuardadas(VCAlmacen &almacen, QByteArray const &peticion);
    void BorraViejas(VCAlmacen &almacen);                // deletes old replies from the database

private:
    QMutex m_mutex;                                      // guards all members, including the entries
    QWaitCondition m_acabada;
    QMultiHash<QByteArray, EntradaPtr> m_entradas;
    struct Guardada {
        QByteArray peticion;
        qint64 nHora;
    };
    QHash<int, Guardada> m_guardadas;                    // the requests in the database, by connection
};
