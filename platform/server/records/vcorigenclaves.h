#pragma once
#include <QList>
#include <functional>

class QByteArray;
class VCFormula;
class VCIdentificadorPrimario;
class VCMapObjeto;

// The fields and formulas from which the keys of an index are computed.
class VCOrigenClaves
{
public:
    explicit VCOrigenClaves(VCMapObjeto const *pIndice);

    // Returns a hash of the index's definition. Equal hashes: the indexes compute equal keys from equal values. nombre(n)
    // returns the identifier of field n, which may be the one that the field had before it was renamed.
    QByteArray GetFirma(std::function<VCIdentificadorPrimario(int)> const &nombre) const;

    bool EsInestable() const;                // formulas also depend on the date, variables or the language

    QList<int> m_campos;                     // fields of the table, including those that formulas read
    QList<VCFormula const *> m_formulas;     // formulas of the index and of computed fields

private:
    void AnadeCampo(VCIdentificadorPrimario const &idCampo);
    void AnadeFormula(VCFormula const &formula);

    VCMapObjeto const *m_pIndice;
    VCMapObjeto const *m_pTabla;
};
