#pragma once
#include "vccatalogo.h"
#include <QDateTime>
#include <QHash>
#include <QMutex>
#include <QSet>
#include <functional>

class VCServidor;

// The deployed versions of the boxes. If the box of an instance has a newer version in its solution, opening the instance
// deploys it. The new version must wait while an active session uses this instance or a connected one. Clients must have
// exactly the version by which the records are stored. A version is refused for example if it doesn't load or would lose a
// stored value: then the old one stays deployed.
class VCVersiones
{
public:
    struct Adjunto {
        QString szNombre;
        int nPlataforma = -1;                // VSysInfo::ePlatformSO
    };
    struct Version {
        QStringList heredadas;               // boxes that this version inherits directly
        qint32 nHistoria = 0;
        QDateTime dtGuardada;
        QByteArray comprimida;               // compressed image, as clients get it
        QList<Adjunto> adjuntos;             // files that the box names
    };
    using VersionPtr = std::shared_ptr<Version const>;

    explicit VCVersiones(VCServidor &servidor) : m_servidor(servidor) {}

    void Empieza();                          // loads the deployed boxes. Throws VCErrorAlmacen

    // Deploys a newer version if possible, and returns the one that is deployed now. Null if the instance can't be opened,
    // for example because its box doesn't load. ata() binds the caller's session to the version before another call can
    // change it. nUsuario gets a message if he has a development session and a newer version must wait for other sessions.
    // The thread must not have locked m_cerrojoVersiones. Throws VCErrorAlmacen.
    VersionPtr Abre(VCCatalogo const &catalogo, VCInstanciaServidor const &instancia, quint32 nUsuario, std::function<void()> const &ata);

private:
    using Imagenes = QMap<qint32, QByteArray>;           // images of boxes, by instance
    // Boxes that were refused, and GetCambios() at that time. They are tried again when it has changed.
    using Intento = QPair<Imagenes, quint64>;

    QSet<qint32> GetConectadas(VCCatalogo const &catalogo, qint32 nCodigo) const;
    // Returns the names of the users whose sessions prevent a new version. If there are none, ends the silent sessions.
    QStringList GetOcupantes(VCCatalogo const &catalogo, QSet<qint32> const &codigos) const;
    bool HayTransacciones(QSet<qint32> const &codigos) const;
    QByteArray GetImagen(VCInstanciaServidor const &instancia) const;
    void PonEnRegistro(VCCatalogo const &catalogo, Imagenes const &imagenes);
    void CargaPrimeras(VCCatalogo const &catalogo);
    void CargaDesplegadas(VCCatalogo const &catalogo);
    static VersionPtr Lee(QString const &szCaja, QByteArray const &imagen);
    Imagenes GetNuevas(VCCatalogo const &catalogo, QSet<qint32> const &codigos) const;
    void TomaNuevas(VCCatalogo const &catalogo, qint32 nCodigo, quint32 nUsuario);
    QStringList Toma(VCCatalogo const &catalogo, QSet<qint32> const &codigos, Imagenes const &nuevas);
    QStringList Convierte(VCCatalogo const &catalogo, QSet<qint32> const &codigos, Imagenes const &imagenes);
    QString HazCopia() const;

    VCServidor &m_servidor;
    QMutex m_mutex;                          // one Abre() at a time, because it can change the versions
    QHash<qint32, VersionPtr> m_versiones;   // versions of the loaded instances; null: can't be opened
    QHash<qint32, Intento> m_rechazadas;     // the last refused versions, by their first instance
    VCSitio *m_pSitio = nullptr;             // owned by the registry; has the files of the deployed boxes
};
