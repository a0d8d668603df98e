#pragma once
#include <QList>
#include <functional>

class QByteArray;
class VCFormula;
class VCIdentificadorPrimario;
class VCMapObjeto;

// What the keys of an index are made of.
class VCOrigenClaves
{
public:
    explicit VCOrigenClaves(VCMapObjeto const *pIndice);

    // Equal for two indexes that make equal keys of equal values; names and comments don't count. nombre(n) is what field n
    // goes by: another identifier for one that was renamed.
    QByteArray GetFirma(std::function<VCIdentificadorPrimario(int)> const &nombre) const;

    bool EsInestable() const;                // today, a variable or the language give the same record another key

    QList<int> m_campos;                     // of its table, also those that formulas read
    QList<VCFormula const *> m_formulas;     // its own and those of computed fields

private:
    void AnadeCampo(VCIdentificadorPrimario const &idCampo);
    void AnadeFormula(VCFormula const &formula);

    VCMapObjeto const *m_pIndice;
    VCMapObjeto const *m_pTabla;
};
