#pragma once
#include "formula/vccalculador.h"
#include "model/values/vcidentificadorprimario.h"
#include <QMap>

class VCEntornoDatos;
class VCFichaDatos;

// Evaluates formulas of a record, or of a process without a record. They can use fields of masters and of a form's
// additional records (FichaExtension), global variables and functions. GetCampo() returns an empty value for a field that
// doesn't exist; Verificar() reports such fields. Used on its owner's thread.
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
    VCFichaDatos *GetFicha(VCIdentificadorPrimario const &idExtension) const;       // an empty identifier returns m_pFicha
    bool IsEmptyCampoFicha(VCFichaDatos *pFicha, QString const &szRuta) const;
    bool HaCambiadoCampoFicha(VCFichaDatos *pFicha, QString const &szRuta) const;

    VCFichaDatos *m_pFicha = nullptr;                    // not owned, nor are the next ones
    VCEntornoDatos *m_pEntorno;
    QMap<VCIdentificadorPrimario, VCFichaDatos *> m_mapFichasExtension;
};
