/*
 * Gives formulas the values that they name. A path given alone is resolved from the calculator's
 * own record, while the overloads that take an extension identifier first pick the record through
 * GetFicha, out of the map that AddFichaExtension fills. So the extension records have to be added
 * before a formula that uses them runs. The constructor that takes a branch gets no record, and
 * m_pFicha can then be null.
 */
#pragma once
#include "formula/vccalculador.h"
#include "model/values/vcidentificadorprimario.h"
#include <QMap>

class VCClientFicha;
class VCMainSucursalRun;

// Evaluates the formulas of a client record, or of a process that has none: fields through masters, records of extension
// tables, global variables, functions. Used on its owner's thread.
class VCClientCalculador : public VCCalculador
{
public:
    explicit VCClientCalculador(VCClientFicha *pFicha);
    VCClientCalculador(VCMainSucursalRun *pSucursal, VCMapObjeto const *pObjeto);

    // Adding a second record for the same table replaces the first. The map stores the bare
    // pointer, so the record must live until the last formula that uses it has run.
    void AddFichaExtension(VCIdentificadorPrimario const &idTabla, VCClientFicha *pFicha) { m_mapFichasExtension.insert(idTabla, pFicha); }

    VCDato RunMapFuncion(VCMapObjeto const *pFuncion, QList<VCDato> &argumentos) override;
    QString GetIPServidor() const override;
    QString GetIPCliente() const override;
    using VCCalculador::GetCampo;
    using VCCalculador::HaCambiadoCampo;
    using VCCalculador::IsEmptyCampo;
    // Declaring a name here hides the base's overloads of it, so the using declarations above are
    // needed to keep the others callable on this type.
    VCDato GetCampo(QString const &szRuta) override;
    VCDato GetCampo(QString const &szRuta, QString const &szFormato) override;
    bool IsEmptyCampo(QString const &szRuta) override;
    bool HaCambiadoCampo(QString const &szRuta) override;
    VCDato GetOldCampo(QString const &szCampo) override;
    VCDato GetOldCampo(int nCampo) override;
    VCDato GetVariableGlobal(VCIdentificadorRef const &ref) override;
    VCDato GetVariableGlobal(VCIdentificadorRef const &ref, int nElemento) override;
    void GetCampo(int nCampo, QString &szTexto) const override;
    VCMapObjeto const *GetMapTabla(VCIdentificadorPrimario const &idExtension) override;
    VCDato GetCampo(VCIdentificadorPrimario const &idExtension, QString const &szRuta) override;
    VCDato GetCampo(VCIdentificadorPrimario const &idExtension, QString const &szRuta, QString const &szFormato) override;
    bool IsEmptyCampo(VCIdentificadorPrimario const &idExtension, QString const &szRuta) override;
    bool HaCambiadoCampo(VCIdentificadorPrimario const &idExtension, QString const &szRuta) override;

private:
    void InitClientVariablesSistema();
    VCClientFicha *GetFicha(VCIdentificadorPrimario const &idExtension) const;       // the own one for an empty identifier
    bool IsEmptyCampoFicha(VCClientFicha *pFicha, QString const &szRuta) const;
    bool HaCambiadoCampoFicha(VCClientFicha *pFicha, QString const &szRuta) const;

    VCClientFicha *m_pFicha = nullptr;                    // not owned, as are all below
    VCMainSucursalRun *m_pSucursal;
    QMap<VCIdentificadorPrimario, VCClientFicha *> m_mapFichasExtension;
};
