#pragma once
#include "model/values/vcidentificadorprimario.h"
#include "model/values/vcimagen.h"
#include "model/vcobjeto.h"
#include <QIcon>
#include <QMap>
#include <QPointer>

class VCMapCaja;
class VCSitio;

// An instance (instancia): a box that is deployed on a server. It is either an application, or a data box with its records.
class VCInstancia : public VCObjeto
{
    Q_OBJECT
public:
    enum ETipo : quint8 { eDatos, eAplicacion };

    VCInstancia() = default;
    // The next two constructors load the box, and the boxes that it inherits from, through the registry.
    VCInstancia(int nTipo, QString const &szSitio, QString const &szCaja);
    VCInstancia(int nTipo, VCSitio const *pSitio, QString const &szCaja);
    explicit VCInstancia(VCMapCaja *pCaja);
    VCInstancia(VCInstancia const &otra);
    // If otra has another box, this instance also changes to that box, and loads it if otra hasn't loaded it.
    VCInstancia &operator=(VCInstancia const &otra);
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

    // These functions maintain m_herencias: for each inherited box, the number of its instance that
    // this instance uses; 0 if none is selected yet.
    bool CreaInstanciasDeHerencias();                    // adds missing entries; true: there were some
    bool LimpiarInstanciasDeHerenciasObsoletas();        // removes obsolete entries; true: there were some
    bool RecalcularInstanciasDeHerencias();              // calls both; returns the result of the first
    bool CheckInstanciasDeHerencias() const;
    void ResuelveInstanciaDeHerencia(QString const &szCaja, unsigned int nCodigo) { m_herencias.insert(szCaja, nCodigo); }

    void SetImagenLogo(VCImagen const &imagen);          // scaled down to at most 64 by 64 pixels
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
    QMap<QString, quint32> m_herencias;                  // instance numbers by inherited box

private:
    QPointer<VCMapCaja> m_pCaja;                         // owned by the registry; null if not loaded
};

bool casepInstanciaNameMenorQue(VCInstancia *pUna, VCInstancia *pOtra);
void sortInstancias(QList<VCInstancia *> &instancias);
