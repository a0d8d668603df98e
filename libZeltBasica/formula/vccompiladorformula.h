/*
 * Declares the compiler that turns formula text into the steps of a VCAnalisisFormula. Words come
 * from m_lexico one at a time through Avanza(), and m_palabra holds the current one for tests with
 * Es(). A forward jump gets its target in two stages: EmiteSalto() yields the index of the jump,
 * and Apunta() fills in the destination once it is known.
 */
#pragma once
#include "vcanalisisformula.h"
#include "vclexicoformula.h"

struct VCFuncionFormula;

// Compiles the text of a formula to steps. Stops at the first error.
class VCCompiladorFormula
{
public:
    VCCompiladorFormula(QString const &szFormula, VCAnalisisFormula &analisis) : m_lexico(szFormula), m_a(analisis) {}
    void Compila();              // stores an error in the parse

private:
    using Paso = VCPasoFormula;
    struct Fallo
    {
        char const *szTexto;
        QString szDe;
    };

    void Avanza() { m_palabra = m_lexico.Siguiente(); }
    // c must be ASCII: where char is signed, a negative one would turn into 0xFF80 or more here.
    bool Es(char c) const { return m_palabra.cDelimitador == ushort(c); }
    [[noreturn]] void Desconocido() const;
    [[noreturn]] void Desconocido(QStringRef const &sz) const;
    void Cierra(char c);

    void Expresion(int nNivel);
    void Signo();
    void Operando();
    void Texto();
    void Nombre();
    void CampoOFuncion(bool bExtension);
    void Referencia(VCNombreFormula::EClase eClase, Paso::EOrigen eOrigen);
    void Elemento(Paso::EPaso ePaso, int nNombre);
    void Llamada();
    void LlamadaPerezosa(VCFuncionFormula const &funcion);
    void LlamadaConNombre(VCFuncionFormula const &funcion);
    void LlamadaDeCaja(VCNombreFormula::EClase eClase, Paso::EPaso ePaso);
    template <typename Antes, typename Despues>
    int Argumentos(VCFuncionFormula const &funcion, int nPrimero, Antes antes, Despues despues);
    int Argumentos(VCFuncionFormula const &funcion, int nPrimero = 0);
    bool SoloQuedanVacios();

    void Emite(Paso::EPaso ePaso, int nEfecto, Paso::EOrigen eOrigen = Paso::Pila, int nIndice = 0, int nDato = 0);
    void EmiteOperador(int nOperador, int nIzquierda, int nDerecha);
    void EmiteLiteral(VCValorFormula &&valor);
    int EmiteSalto(Paso::EPaso ePaso, int nEfecto, int nDato = 0);        // returns the index of the jump, for Apunta()
    // Makes the jump lead to the step emitted next: with 7 steps so far, Apunta(3) stores 7 in
    // step 3. An index stays right when m_pasos grows.
    void Apunta(int nSalto) { m_a.m_pasos[size_t(nSalto)].nIndice = Aqui(); }
    int Aqui() const { return int(m_a.m_pasos.size()); }
    int AgregaNombre(VCNombreFormula::EClase eClase, QString const &sz);

    VCLexicoFormula m_lexico;
    // Not owned: it must outlive the compiler.
    VCAnalisisFormula &m_a;
    VCLexicoFormula::Palabra m_palabra;
    int m_nAltura = 0;
    int m_nAnidados = 0;
};
