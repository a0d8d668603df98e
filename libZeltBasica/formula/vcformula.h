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

// A formula: its text and its parse. The parse is created when it is needed first, and later copies share it. Several
// threads can read the same formula at once, but none may use it while another one changes it.
class VCFormula
{
public:
    enum ELenguaje { eKorlan, eJavaScript };

    // What the whole formula consists of. Callers that assign a value need the name of a single field or variable.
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
    void Parse() const;                                         // never throws: GetError() returns the error
    VCAnalisisFormula const &GetAnalisis() const;               // parses first if necessary; valid until the text changes

    int GetClase() const;                                       // EClase
    QString GetTextoCompacto() const;                           // without the blanks outside of text literals
    QList<VCIdentificadorPrimario> GetCampos() const;           // fields of the formula's own table, each once
    QList<VCIdentificadorRef> GetReferencias() const;
    VCIdentificadorPrimario GetVariableLocal() const;
    bool DependeSoloDeCampos() const;                           // true: equal values of GetCampos() give equal results
    QString GetError() const;                                   // syntax error; empty if there is none

    bool EsEditable() const;
    bool DependeDelCampo(VCIdentificadorPrimario const &id) const;
    int GetLenResultado(VCMapObjeto const *pTabla) const;       // characters; 40 if unknown

    bool operator==(VCFormula const &otra) const { return m_szFormula == otra.m_szFormula; }
    bool operator!=(VCFormula const &otra) const { return m_szFormula != otra.m_szFormula; }

    // Replace the identifiers of boxes after ~, $, fun: and dll: by the names of the
    // loaded boxes, and names by identifiers.
    static void CambiaIdCajaPorNombreCaja(QString const &szEntrada, QString &szSalida);
    static void CambiaNombreCajaPorIdCaja(QString const &szEntrada, QString &szSalida);

private:
    friend QDataStream &operator>>(QDataStream &flujo, VCFormula &formula);

    QString m_szFormula;
    mutable QAtomicPointer<VCAnalisisFormula> m_pAnalisis;      // reference-counted; null until parsed
};
Q_DECLARE_METATYPE(VCFormula)

QDataStream &operator<<(QDataStream &flujo, VCFormula const &formula);
QDataStream &operator>>(QDataStream &flujo, VCFormula &formula);
