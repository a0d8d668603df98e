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

// Maps process instructions to functions. An instruction is a row and a function in the file of its family. The
// families are listed in tablainstrucciones.cpp. The function does the whole work, and stores results in the
// instruction's return variables. Its exceptions reach the run.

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

// Data of an instruction that is computed when it first runs, and cached until the
// instruction changes. Any thread can read it.
class VCPlanInstruccion : public VCDerivado
{
public:
    enum ECuando : qint8 { eSiempre, eSoloCliente, eConexionTcp };

    static VCPlanInstruccion const &De(VCMapObjeto const *pInstr);

    // n: 1 to 6. Null if the parameter isn't a formula.
    VCFormula const *GetFormula(int n) const { return m_parametros[size_t(n - 1)].bFormula ? &m_parametros[size_t(n - 1)].formula : nullptr; }
    VCIdentificadorPrimario const &GetId(int n) const { return m_parametros[size_t(n - 1)].id; }
    std::atomic<quint64> &Pista(int n) const { return m_parametros[size_t(n - 1)].nPista; }

    EMIComandoInstruccion m_eComando;
    bool m_bDesactivada;
    ECuando m_eCuando = eSiempre;                         // condition for m_pBasica
    void (*m_pBasica)(VCProcesador &, VCMapObjeto const *) = nullptr;
    void (*m_pFicha)(VCProcesadorFicha &, VCMapObjeto const *) = nullptr;
    void (*m_pLista)(VCProcesadorLista &, VCMapObjeto const *) = nullptr;

private:
    struct Parametro
    {
        bool bFormula = false;
        VCFormula formula;
        VCIdentificadorPrimario id;
        mutable std::atomic<quint64> nPista {0};          // cached place of the local variable with this name
    };

    explicit VCPlanInstruccion(VCMapObjeto const *pInstr);

    std::vector<Parametro> m_parametros;
};

bool TieneFuncionInstruccion(EMIComandoInstruccion eComando);                           // true: implemented in this library

// --- Parameters, for the functions of the families. n: 1 to 6 ----------------------------------------------------------

QString CalculaTexto(VCProcesador &proceso, VCMapObjeto const *pInstr, int n);          // result of a formula
QString CalculaTextoOpcional(VCProcesador &proceso, VCMapObjeto const *pInstr, int n, QString const &szDefecto = QString());
// For message boxes: tags in a record's text are shown as they are.
QString CalculaMensaje(VCProcesador &proceso, VCMapObjeto const *pInstr, int n);
int CalculaEntero(VCProcesador &proceso, VCMapObjeto const *pInstr, int n);
bool CalculaCondicion(VCProcesador &proceso, VCMapObjeto const *pInstr, int n);
int GetEleccionInstruccion(VCMapObjeto const *pInstr, int n);                           // number of the selected choice
VCIdentificadorRef GetReferenciaInstruccion(VCMapObjeto const *pInstr, int n);
VCBankFile const *GetFicheroDeBanco(VCProcesador &proceso, VCMapObjeto const *pInstr, int n);       // null if there is no such file
inline VCIdentificadorPrimario const &GetIdInstruccion(VCMapObjeto const *pInstr, int n) { return VCPlanInstruccion::De(pInstr).GetId(n); }

// Stores a result in the local variable that parameter n names. Does nothing if the parameter is empty.
void GuardaRetorno(VCProcesador &proceso, VCMapObjeto const *pInstr, int n, VCDato const &dato);

// Runs a process on another processor. The debugger can step into the process and back.
bool EjecutaProcesoLlamado(VCProcesador &proceso, VCProcesador &llamado, VCMapObjeto const *pProceso, QWidget *pParent);
