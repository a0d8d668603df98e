#pragma once
#include "catalogue/processes/instruccion.h"
#include "formula/vcformula.h"
#include "model/vcderivado.h"
#include "model/values/vcidentificadorref.h"
#include <atomic>
#include <vector>

class QWidget;
class VCBankFile;
class VCDato;
class VCProcesador;
class VCProcesadorFicha;
class VCProcesadorLista;

// How process instructions find their code. An instruction is a row and a function in the file of its family; a family
// has a line in tablainstrucciones.cpp. The function does the whole work: its outcome goes to the instruction's return
// variables, and exceptions go on to the run.

template <typename Procesador>
struct VCFilaInstruccion
{
    EMIComandoInstruccion eComando;
    void (*pEjecuta)(Procesador &proceso, VCMapObjeto const *pInstr);
};

template <typename Procesador>
class VCFamiliaInstrucciones
{
public:
    template <size_t N>
    constexpr VCFamiliaInstrucciones(VCFilaInstruccion<Procesador> const (&filas)[N]) : m_pFilas(filas), m_nFilas(N) {}
    VCFilaInstruccion<Procesador> const *begin() const { return m_pFilas; }
    VCFilaInstruccion<Procesador> const *end() const { return m_pFilas + m_nFilas; }

private:
    VCFilaInstruccion<Procesador> const *m_pFilas;
    size_t m_nFilas;
};

// What is known about an instruction, worked out when it first runs and kept until it changes. Any thread may read.
class VCPlanInstruccion : public VCDerivado
{
public:
    enum ECuando : qint8 { eSiempre, eSoloCliente, eConexionTcp };

    static VCPlanInstruccion const &De(VCMapObjeto const *pInstr);

    // Of parameter n, 1 to 6. Null when it is no formula.
    VCFormula const *GetFormula(int n) const { return m_parametros[size_t(n - 1)].bFormula ? &m_parametros[size_t(n - 1)].formula : nullptr; }
    VCIdentificadorPrimario const &GetId(int n) const { return m_parametros[size_t(n - 1)].id; }
    std::atomic<quint64> &Pista(int n) const { return m_parametros[size_t(n - 1)].nPista; }

    EMIComandoInstruccion m_eComando;
    bool m_bDesactivada;
    ECuando m_eCuando = eSiempre;                         // of m_pBasica
    void (*m_pBasica)(VCProcesador &, VCMapObjeto const *) = nullptr;
    void (*m_pFicha)(VCProcesadorFicha &, VCMapObjeto const *) = nullptr;
    void (*m_pLista)(VCProcesadorLista &, VCMapObjeto const *) = nullptr;

private:
    struct Parametro
    {
        bool bFormula = false;
        VCFormula formula;
        VCIdentificadorPrimario id;
        mutable std::atomic<quint64> nPista {0};          // where the local variable of that name was last
    };

    explicit VCPlanInstruccion(VCMapObjeto const *pInstr);

    std::vector<Parametro> m_parametros;
};

bool TieneFuncionInstruccion(EMIComandoInstruccion eComando);                           // in this library

// --- Parameters, for the functions of the families. n: 1 to 6 ----------------------------------------------------------

QString CalculaTexto(VCProcesador &proceso, VCMapObjeto const *pInstr, int n);          // of a formula
QString CalculaTextoOpcional(VCProcesador &proceso, VCMapObjeto const *pInstr, int n, QString const &szDefecto = QString());
QString CalculaMensaje(VCProcesador &proceso, VCMapObjeto const *pInstr, int n);        // for a box: a record's text has no tags there
int CalculaEntero(VCProcesador &proceso, VCMapObjeto const *pInstr, int n);
bool CalculaCondicion(VCProcesador &proceso, VCMapObjeto const *pInstr, int n);
int GetEleccionInstruccion(VCMapObjeto const *pInstr, int n);                           // of a list of choices
VCIdentificadorRef GetReferenciaInstruccion(VCMapObjeto const *pInstr, int n);
VCBankFile const *GetFicheroDeBanco(VCProcesador &proceso, VCMapObjeto const *pInstr, int n);       // null when the path names none
inline VCIdentificadorPrimario const &GetIdInstruccion(VCMapObjeto const *pInstr, int n) { return VCPlanInstruccion::De(pInstr).GetId(n); }

// Stores a result in the local variable that parameter n names; nothing when it names none.
void GuardaRetorno(VCProcesador &proceso, VCMapObjeto const *pInstr, int n, VCDato const &dato);

// Runs a process on a processor of its own, here and now; the debugger steps into it and back.
bool EjecutaProcesoLlamado(VCProcesador &proceso, VCProcesador &llamado, VCMapObjeto const *pProceso, QWidget *pParent);
