#pragma once
#include "model/values/vcidentificadorref.h"
#include "vcvalorformula.h"
#include <QSharedData>
#include <atomic>
#include <vector>

// One step of a formula. Operands come first; a binary operator takes its right one from where eOrigen says.
struct VCPasoFormula
{
    enum EPaso : quint8 {
        Suma, Resta, Producto, Division, Resto, Igual, Distinto, Mayor, Menor,   // as the operators are numbered
        Carga,
        CampoConLiteral,         // a field against a literal; nDato: operator + 16 * literal
        Niega,
        Condicion,               // 1 or 0
        Salta,
        SaltaSiCero,             // takes the condition away
        SaltaSiFalso,            // leaves 0 when it jumps, else takes the condition away
        SaltaSiCierto,           // leaves 1 when it jumps, else takes the condition away
        SaltaSiLleno,            // leaves the value when it jumps, else takes it away
        SaltaSiNoEs,             // nDato against the number on top, which stays
        SaltaSiNoCaso,           // takes the case away, leaves the value below it
        SinCaso,                 // marks that value: what follows only lends its kind
        FinEleccion,             // the result takes its place
        Funcion,                 // nDato: function, nIndice: arguments
        FuncionCampo,            // nDato: function + 256 * arguments, nIndice: name; so do the next ones
        Elemento,
        ElementoGlobal,
        LlamaFuncion,            // nDato: arguments
        LlamaLibreria,
        LlamaRemota,
        PonVariable,
        MideArray,
        ValorAntiguo,
        Fin
    };
    enum EOrigen : quint8 { Pila, Literal, Campo, Variable, Sistema, CampoExtension, Global, Constante };

    EPaso ePaso;
    EOrigen eOrigen;
    quint16 nDato;
    qint32 nIndice;              // of a literal, a name, a system variable; where a jump goes
};
static_assert(sizeof(VCPasoFormula) == 8, "a step is one word");

// A name that a formula looks up when it runs.
struct VCNombreFormula
{
    enum EClase : quint8 { Campo, CampoExtension, Variable, Global, Constante, Funcion, Libreria, Remota };

    VCNombreFormula(EClase eClaseNombre, QString const &sz) : eClase(eClaseNombre), szNombre(sz) {}
    VCNombreFormula(VCNombreFormula const &otro)
        : eClase(otro.eClase), szNombre(otro.szNombre), id(otro.id), ref(otro.ref) {}

    EClase eClase;
    QString szNombre;            // field path, identifier, reference; of a remote function the instance
    VCIdentificadorPrimario id;  // extension, variable, field without a path; the function of a library or an instance
    VCIdentificadorRef ref;      // global variable, constant, function, library
    // Where it was found last: serial number of the layout in the upper half, place + 1 in the lower one.
    mutable std::atomic<quint64> nLugar {0};
};

// What is known about the text of a formula. Never changed once published, so that any number of threads can read it.
class VCAnalisisFormula : public QSharedData
{
public:
    explicit VCAnalisisFormula(QString const &szFormula);

    QString GetError() const;    // translated when asked for; empty when the text is sound

    int m_nClase = 0;            // VCFormula::EClase
    bool m_bSoloCampos = true;
    bool m_bSoloNumeros = false; // runs on decimals alone as long as its fields and variables are numbers
    int m_nAltura = 0;           // values that lie on the stack at most
    QString m_szCompacto;
    QList<VCIdentificadorPrimario> m_campos;
    QList<VCIdentificadorRef> m_referencias;

    std::vector<VCPasoFormula> m_pasos;          // empty for an empty text; ends with Fin
    std::vector<VCValorFormula> m_literales;
    std::vector<VCNombreFormula> m_nombres;      // in the order of the text

private:
    friend class VCCompiladorFormula;
    void LeeNombres(QString const &szFormula);
    void LeeCamposDeScript(QString const &szScript);
    void AddCampo(VCIdentificadorPrimario const &id);

    char const *m_szError = nullptr;             // to be translated in the context VCCalculador
    QString m_szErrorDe;
};
