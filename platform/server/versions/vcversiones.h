#pragma once
#include "vccatalogo.h"
#include <QHash>
#include <QMutex>
#include <QSet>

class VCMapCaja;
class VCServidor;

// The boxes that instances serve. A newer one in the solution takes its place at the next opening that finds nobody
// with a session on any instance connected with it: records are laid out by exactly the version that clients hold.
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
        QByteArray comprimida;               // as it travels
        QList<Adjunto> adjuntos;             // files that the box names
    };
    using VersionPtr = std::shared_ptr<Version const>;

    explicit VCVersiones(VCServidor &servidor) : m_servidor(servidor) {}

    bool CargaTodas(QString &szError);       // into the library's registry, at the start

    // The version that instance serves now; null when its box doesn't load.
    VersionPtr Abre(VCCatalogo const &catalogo, VCInstanciaServidor const &instancia);

private:
    QSet<qint32> GetConectadas(VCCatalogo const &catalogo, qint32 nCodigo) const;
    bool EstaLibre(QSet<qint32> const &codigos) const;
    void TomaNuevas(VCCatalogo const &catalogo, qint32 nCodigo);
    VersionPtr Lee(QString const &szCaja) const;
    VCMapCaja *CargaEnRegistro(VCInstanciaServidor const &instancia) const;
    bool EscribeEnSitio(QString const &szCaja, QByteArray const &imagen) const;
    void PasaFichas(VCInstanciaServidor const &instancia, QByteArray const &nueva, QSet<QString> &cambiadas);
    void RehazClaves(VCInstanciaServidor const &instancia, QSet<QString> const &cambiadas);
    void QuitaContenidos(VCInstanciaServidor const &instancia);

    VCServidor &m_servidor;
    QMutex m_mutex;                          // openings take turns: each may change what the next one serves
    QHash<QString, VersionPtr> m_versiones;  // by the box's identifier
    VCSitio *m_pSitio = nullptr;             // the registry's: where the running boxes lie for the library
};
