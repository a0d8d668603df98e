#pragma once
#include <QByteArray>
#include <QHash>
#include <QMutex>
#include <QWaitCondition>
#include <functional>
#include <memory>

class VCAlmacen;

// The last reply of each connection to a command that must not be done twice. A client that lost the reply announces
// its repetition and gets the same one, waiting for it when the first run is still going.
class VCRepeticiones
{
public:
    struct Entrada {
        QByteArray peticion;                 // digest of command line and payload, key included
        QByteArray respuesta;
        bool bAcabada = false;
        qint64 nOlvida = 0;                  // seconds since 1970; 0 while its connection lives
    };
    using EntradaPtr = std::shared_ptr<Entrada>;

    void Recupera(VCAlmacen &almacen);                   // replies from before a restart
    EntradaPtr Empieza(QByteArray const &peticion);
    void Acaba(EntradaPtr const &pEntrada, QByteArray const &respuesta);         // the first one stands: the line may break while it is sent
    void Olvida(EntradaPtr const &pEntrada);             // the client has gone on: it got its reply
    void AcabaConexion(EntradaPtr const &pEntrada);      // kept for ten minutes more
    // False when there was no such command. While it waits it calls espera now and then.
    bool Busca(QByteArray const &peticion, QByteArray &respuesta, std::function<void()> const &espera);

    // In the database too, for a server that is killed; inside a VCEscritura. Each connection has one row.
    // One that is still running is kept until it ends, however long that takes.
    void Guarda(VCAlmacen &almacen, int nConexion, QByteArray const &peticion, QByteArray const &respuesta, bool bAcabada);
    void Borra(VCAlmacen &almacen, int nConexion);       // inside a VCEscritura
    // Before a long command: killed half-way, it must not pass for done by the reply to an equal one.
    void OlvidaGuardadas(VCAlmacen &almacen, QByteArray const &peticion);
    void BorraViejas(VCAlmacen &almacen);                // nobody asks for them any more

private:
    QMutex m_mutex;                                      // everything here, the entries included
    QWaitCondition m_acabada;
    QMultiHash<QByteArray, EntradaPtr> m_entradas;
    struct Guardada {
        QByteArray peticion;
        qint64 nHora;
    };
    QHash<int, Guardada> m_guardadas;                    // the requests in the database, by connection
};
