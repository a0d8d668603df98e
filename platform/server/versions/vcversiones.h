#pragma once
#include "vccatalogo.h"
#include <QDateTime>
#include <QHash>
#include <QMutex>
#include <QSet>
#include <functional>

class VCServidor;

// The boxes that instances serve. A newer one in the solution takes its place at the next opening that finds nobody
// with a session on any instance connected with it: records are laid out by exactly the version that clients hold.
// One that doesn't load whole, or would lose a stored value, is refused: the old one goes on.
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
        QByteArray comprimida;               // as it travels
        QList<Adjunto> adjuntos;             // files that the box names
    };
    using VersionPtr = std::shared_ptr<Version const>;

    explicit VCVersiones(VCServidor &servidor) : m_servidor(servidor) {}

    void Empieza();                          // loads the running boxes. Throws VCErrorAlmacen, as does Abre

    // The version that instance serves now; null when its box doesn't load. ata() binds the caller's session to it before
    // another opening can change it. Not within m_cerrojoVersiones. nUsuario, if he develops, hears why a newer one waits.
    VersionPtr Abre(VCCatalogo const &catalogo, VCInstanciaServidor const &instancia, quint32 nUsuario, std::function<void()> const &ata);

private:
    using Imagenes = QMap<qint32, QByteArray>;           // of boxes, by instance
    using Intento = QPair<Imagenes, quint64>;            // with the count of verbs run: a deployment asks for another try

    QSet<qint32> GetConectadas(VCCatalogo const &catalogo, qint32 nCodigo) const;
    QStringList GetOcupantes(VCCatalogo const &catalogo, QSet<qint32> const &codigos) const;      // empty: nobody is left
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
    QMutex m_mutex;                          // openings take turns: each may change what the next one serves
    QHash<qint32, VersionPtr> m_versiones;   // of the instances that are in the registry
    QHash<qint32, Intento> m_rechazadas;     // by the first of their instances
    VCSitio *m_pSitio = nullptr;             // the registry's: where the running boxes lie for the library
};
