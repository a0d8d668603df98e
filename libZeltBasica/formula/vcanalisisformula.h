#pragma once
#include "model/values/vcidentificadorref.h"
#include "vcvalorformula.h"
#include <QSharedData>
#include <atomic>
#include <vector>

// One step of a compiled formula. Steps work on a stack, to which operands are loaded first. The right operand of a binary
// operator needn't be loaded: eOrigen says where it is.
struct VCPasoFormula
{
    enum EPaso : quint8 {
        Suma, Resta, Producto, Division, Resto, Igual, Distinto, Mayor, Menor,   // in the order of the operators' numbers
        Carga,
        CampoConLiteral,         // compares a field with a literal; nDato: operator + 16 * index of the literal
        Niega,
        Condicion,               // converts the value to 1 or 0
        Salta,
        SaltaSiCero,             // always removes the condition
        SaltaSiFalso,            // leaves 0 if it jumps, else removes the condition
        SaltaSiCierto,           // leaves 1 if it jumps, else removes the condition
        SaltaSiLleno,            // leaves the value if it jumps, else removes it
        SaltaSiNoEs,             // compares nDato with the top value, which stays
        SaltaSiNoCaso,           // compares the top two values and removes the top one (the case)
        SinCaso,                 // no case matched: evaluates the first result, but only for its type
        FinEleccion,             // moves the result to the place of the value that decided
        Funcion,                 // nDato: function, nIndice: number of arguments
        FuncionCampo,            // nDato: function + 256 * number of arguments; nIndice from here on: name
        Elemento,
        ElementoGlobal,
        LlamaFuncion,            // nDato here and in the next two: number of arguments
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
    qint32 nIndice;              // index of a literal, name or system variable; target of a jump
};
static_assert(sizeof(VCPasoFormula) == 8, "a step is one word");

// A name that is looked up when the formula is evaluated.
struct VCNombreFormula
{
    enum EClase : quint8 { Campo, CampoExtension, Variable, Global, Constante, Funcion, Libreria, Remota };

    VCNombreFormula(EClase eClaseNombre, QString const &sz) : eClase(eClaseNombre), szNombre(sz) {}
    VCNombreFormula(VCNombreFormula const &otro)
        : eClase(otro.eClase), szNombre(otro.szNombre), id(otro.id), ref(otro.ref) {}

    EClase eClase;
    QString szNombre;            // field path, identifier or reference; for Remota the instance
    VCIdentificadorPrimario id;  // of the extension, variable or plain field, or of the function of a library or instance
    VCIdentificadorRef ref;      // of the global variable, constant, function or library
    // Where the name was found last. Upper half: serial number of the record layout or of the variable store. Lower half:
    // place of the variable, or place of the field + 1.
    mutable std::atomic<quint64> nLugar {0};
};

// The parse of a formula. It doesn't change after construction, except for nLugar of the
// names: several threads can read it.
class VCAnalisisFormula : public QSharedData
{
public:
    explicit VCAnalisisFormula(QString const &szFormula);

    QString GetError() const;    // translated on each call; empty if the text is valid

    int m_nClase = 0;            // VCFormula::EClase
    bool m_bSoloCampos = true;
    // True: VCCalculador::EvaluaNumeros() may be able to evaluate the formula. It consists of numbers, fields, local
    // variables and operators. Texts only occur where a field is compared with one.
    bool m_bSoloNumeros = false;
    int m_nAltura = 0;           // maximum number of values on the stack
    QString m_szCompacto;
    QList<VCIdentificadorPrimario> m_campos;
    QList<VCIdentificadorRef> m_referencias;

    std::vector<VCPasoFormula> m_pasos;          // ends with Fin; empty for an empty text, an error or a script
    std::vector<VCValorFormula> m_literales;
    std::vector<VCNombreFormula> m_nombres;      // in the order of the text

private:
    friend class VCCompiladorFormula;
    void LeeNombres(QString const &szFormula);
    void LeeCamposDeScript(QString const &szScript);
    void AddCampo(VCIdentificadorPrimario const &id);

    char const *m_szError = nullptr;             // untranslated, context VCCalculador; null without an error
    QString m_szErrorDe;
};
