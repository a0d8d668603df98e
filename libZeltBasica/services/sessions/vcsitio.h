#pragma once
#include "model/vcobjeto.h"
#include <QDateTime>
#include <atomic>

class VCInfoSolutionForScript;

// A place with a solution: a folder on this computer, or a solution on a server.
class VCSitio : public VCObjeto
{
public:
    enum EEstilo : quint8 { Local = 1, Compartida = 2, Importada = 4 };

    VCSitio() = default;
    VCSitio(VCSitio const &otro) : VCObjeto() { *this = otro; }
    VCSitio &operator=(VCSitio const &otro);                         // copies only what is stored
    ~VCSitio() override;

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

    bool EsLocal() const { return m_nEstilo & Local; }
    bool EsCompartida() const { return m_nEstilo & Compartida; }
    void SetEstilo(EEstilo eEstilo, bool bPoner) { m_nEstilo = quint8(bPoner ? m_nEstilo | eEstilo : m_nEstilo & ~eEstilo); }

    VCInfoSolutionForScript *GetSolutionInfo() const;                // owned by this object
    void GetNombreAndVersion(QString &szTexto) const;
    QString GetDescripcionShared() const;
    QString GetDescripcionImportada() const;
    QString GetNombreCompleto() const;
    void GetPathLocal(QString &szPath) const;
    bool TieneCarpeta() const;                                       // false: no folder can have this name, so don't access the disk

    // The text that identifies a place: local///NAME or SERVER///NAME.
    void GetLUMO(QString &szLUMO) const;
    static void PartirLUMO(QString const &szLUMO, QString &szServidor, QString &szNombre);

    static void GetMimeSourceIcos(unsigned char nEstilo, QString &szPath);
    static char const *GetServerMimeSourceIcos() { return ":/Resources/ms_server.png"; }

    QString m_szNombre;                                              // if local, also the name of its folder
    quint8 m_nEstilo = Local;
    QString m_szServidor;                                            // scheme, host and port; empty if local
    QString m_szVersion;
    qint32 m_nBuild = 0;
    QDateTime m_dtBuild;
    QString m_szServidorImportado;

    // Not stored.
    bool m_bCargado = false;
    bool m_bVisible = false;
    bool m_bPuedeCrearProyectos = false;

private:
    mutable std::atomic<QObject *> m_pSolutionInfo {nullptr};        // owned; created by GetSolutionInfo()
};

QDataStream &operator<<(QDataStream &flujo, VCSitio const &sitio);
QDataStream &operator>>(QDataStream &flujo, VCSitio &sitio);
