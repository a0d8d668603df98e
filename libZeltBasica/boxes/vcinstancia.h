#pragma once
#include "model/values/vcidentificadorprimario.h"
#include "model/values/vcimagen.h"
#include "model/vcobjeto.h"
#include <QIcon>
#include <QMap>
#include <QPointer>

class VCMapCaja;
class VCSitio;

// One deployment of a box on the server: an application that it runs, or the records of a data box.
class VCInstancia : public VCObjeto
{
    Q_OBJECT
public:
    enum ETipo : quint8 { eDatos, eAplicacion };

    VCInstancia() = default;
    // These two load the box through the registry, with all it inherits.
    VCInstancia(int nTipo, QString const &szSitio, QString const &szCaja);
    VCInstancia(int nTipo, VCSitio const *pSitio, QString const &szCaja);
    explicit VCInstancia(VCMapCaja *pCaja);
    VCInstancia(VCInstancia const &otra);
    VCInstancia &operator=(VCInstancia const &otra);     // a missing box is loaded
    using VCObjeto::operator=;

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

    void SetCaja(QString const &szSitio, QString const &szCaja);
    bool LoadCaja();
    bool LoadCaja(VCSitio const *pSitio);
    bool ReloadCaja();
    VCMapCaja *ReloadCaja(VCMapCaja *pCaja);
    void SetCajaInfoBase(VCMapCaja *pCaja);
    VCMapCaja *GetCaja() const;

    // Which instance of each inherited box this one works with; 0 while none is chosen.
    bool CreaInstanciasDeHerencias();                    // true: some entry was missing
    bool LimpiarInstanciasDeHerenciasObsoletas();        // true: some entry was stale
    bool RecalcularInstanciasDeHerencias();              // both; answers as the first
    bool CheckInstanciasDeHerencias() const;
    void ResuelveInstanciaDeHerencia(QString const &szCaja, unsigned int nCodigo) { m_herencias.insert(szCaja, nCodigo); }

    void SetImagenLogo(VCImagen const &imagen);          // at most 64 by 64
    QIcon GetIconoInstancia() const;
    static void GetMimeSourceIcos(unsigned char bAplicacion, QString &szSenda, int nSize);

    Q_INVOKABLE int codeId() const { return m_nCodigo; }
    Q_INVOKABLE QString name() const { return m_szNombre; }
    Q_INVOKABLE int type() const { return m_nTipo; }
    Q_INVOKABLE QString solutionName() const { return m_szSitio; }
    Q_INVOKABLE QString projectId() const { return m_szCaja; }
    Q_INVOKABLE QIcon icon() const { return GetIconoInstancia(); }
    Q_INVOKABLE QString id() const { return m_id.GetTexto(); }

    qint32 m_nCodigo = 0;                                // the instance's number on the server
    QString m_szNombre;
    quint8 m_nTipo = eDatos;
    QString m_szSitio;
    QString m_szCaja;
    VCImagen m_logo;
    VCIdentificadorPrimario m_id;
    QMap<QString, quint32> m_herencias;                  // by the inherited box's identifier

private:
    QPointer<VCMapCaja> m_pCaja;                         // the registry's; null once it has gone
};

bool casepInstanciaNameMenorQue(VCInstancia *pUna, VCInstancia *pOtra);
void sortInstancias(QList<VCInstancia *> &instancias);
