#pragma once
#include "formula/vccalculador.h"
#include "model/values/vcidentificadorprimario.h"
#include <QMap>

class VCEntornoDatos;
class VCFichaDatos;

// Evaluates the formulas of a stored record, or of a process that has none: fields through masters, records of extension
// tables, global variables, functions. A field that doesn't exist is empty, and no error: Verificar() tells of it. Used on
// its owner's thread.
class VCCalculadorDatos : public VCCalculador
{
public:
    explicit VCCalculadorDatos(VCFichaDatos *pFicha);
    VCCalculadorDatos(VCEntornoDatos *pEntorno, VCMapObjeto const *pObjeto);

    void AddFichaExtension(VCIdentificadorPrimario const &idTabla, VCFichaDatos *pFicha) { m_mapFichasExtension.insert(idTabla, pFicha); }

    VCDato RunMapFuncion(VCMapObjeto const *pFuncion, QList<VCDato> &argumentos) override;
    using VCCalculador::GetCampo;
    using VCCalculador::HaCambiadoCampo;
    using VCCalculador::IsEmptyCampo;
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

protected:
    VCEntornoDatos *GetEntorno() const { return m_pEntorno; }

private:
    VCFichaDatos *GetFicha(VCIdentificadorPrimario const &idExtension) const;       // the own one for an empty identifier
    bool IsEmptyCampoFicha(VCFichaDatos *pFicha, QString const &szRuta) const;
    bool HaCambiadoCampoFicha(VCFichaDatos *pFicha, QString const &szRuta) const;

    VCFichaDatos *m_pFicha = nullptr;                    // not owned, as are all below
    VCEntornoDatos *m_pEntorno;
    QMap<VCIdentificadorPrimario, VCFichaDatos *> m_mapFichasExtension;
};
