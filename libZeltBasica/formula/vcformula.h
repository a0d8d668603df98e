#pragma once
#include <QAtomicPointer>
#include <QList>
#include <QMetaType>
#include <QString>

class QDataStream;
class VCAnalisisFormula;
class VCIdentificadorPrimario;
class VCIdentificadorRef;
class VCMapObjeto;

// The text of a formula with a parse that is built when first asked for and shared by all copies. Any number of threads
// may read one formula at once; nobody changes it while another uses it.
class VCFormula
{
public:
    enum ELenguaje { eKorlan, eJavaScript };

    // What the whole formula is, for callers that write to what it names.
    enum EClase { eCualquiera, eCampo, eRutaCampo, eVariableGlobal, eVariableLocal, eScript };

    VCFormula() = default;
    explicit VCFormula(QString const &szFormula) { SetFormula(szFormula); }
    VCFormula(VCFormula const &otra);
    VCFormula(VCFormula &&otra) noexcept : m_szFormula(std::move(otra.m_szFormula)), m_pAnalisis(otra.m_pAnalisis.fetchAndStoreOrdered(nullptr)) {}
    ~VCFormula() { ClearParse(); }
    VCFormula &operator=(VCFormula const &otra);
    VCFormula &operator=(VCFormula &&otra) noexcept;

    void SetFormula(QString const &szFormula);
    QString const &GetFormula() const { return m_szFormula; }
    bool IsEmpty() const { return m_szFormula.isEmpty(); }

    void SetFormulaJavaScript(QString const &szScript);
    QString GetFormulaJavaScript() const;
    int AnalizaTipoLenguaje() const;                            // ELenguaje
    static bool EsJavaScript(QString const &szFormula);
    static QString GetDescripcionLenguaje(int nLenguaje);

    void ClearParse();
    void Parse() const;                                         // never throws: an error stays in the parse
    VCAnalisisFormula const &GetAnalisis() const;               // parses first; lives as long as the text stays

    int GetClase() const;                                       // EClase
    QString GetTextoCompacto() const;                           // without the blanks outside of text literals
    QList<VCIdentificadorPrimario> GetCampos() const;           // of the own table, each once
    QList<VCIdentificadorRef> GetReferencias() const;
    VCIdentificadorPrimario GetVariableLocal() const;
    bool DependeSoloDeCampos() const;                           // gives the same while the fields of GetCampos() stay
    QString GetError() const;                                   // empty when the text is sound

    bool EsEditable() const;
    bool DependeDelCampo(VCIdentificadorPrimario const &id) const;
    int GetLenResultado(VCMapObjeto const *pTabla) const;       // characters

    bool operator==(VCFormula const &otra) const { return m_szFormula == otra.m_szFormula; }
    bool operator!=(VCFormula const &otra) const { return m_szFormula != otra.m_szFormula; }

    // Box identifiers after ~, $, fun: and dll: become the names of loaded boxes, and back.
    static void CambiaIdCajaPorNombreCaja(QString const &szEntrada, QString &szSalida);
    static void CambiaNombreCajaPorIdCaja(QString const &szEntrada, QString &szSalida);

private:
    friend QDataStream &operator>>(QDataStream &flujo, VCFormula &formula);

    QString m_szFormula;
    mutable QAtomicPointer<VCAnalisisFormula> m_pAnalisis;      // counted; null until parsed
};
Q_DECLARE_METATYPE(VCFormula)

QDataStream &operator<<(QDataStream &flujo, VCFormula const &formula);
QDataStream &operator>>(QDataStream &flujo, VCFormula &formula);
