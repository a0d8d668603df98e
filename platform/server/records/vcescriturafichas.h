#pragma once
#include "vcalmacen.h"
#include "vcfichas.h"
#include <optional>

// One write of a client or a process, with all changes of other records that it causes.
//
// Until the first trigger the write is one SQL transaction, in which it never waits for other transactions: if it meets a
// locked record or key, it rolls back, waits and begins again. A trigger must not run in an SQL transaction, and not twice.
// So from the first trigger on the write consists of several SQL transactions with an undo log, and waits between them. For
// this a write outside of a client's transaction gets one of its own.
class VCEscrituraFichas
{
public:
    VCEscrituraFichas(VCFichas &fichas, VCTransaccionPtr const &pTransaccion, VCEjecucion &ejecucion);

    // If this throws, or returns another code than eBien, all changes of records by the write are rolled back.
    [[nodiscard]] unsigned short Haz(VCTablaPtr const &pTabla, std::function<unsigned short(VCTablaGuardada &)> const &escribe,
                       VCFichas::Respuesta const &responde);

private:
    class Guardada;                          // a table, as VCEscrituraRegistro accesses it
    // Thrown when the write must wait for another transaction.
    struct Obstaculo {
        quint32 nTransaccion;                // transaction to wait for; 0: the one that has locked ficha
        VCFichaID ficha;                     // record that another transaction has locked, if nTransaccion is 0
        bool bDeMaestro = false;             // true: nTransaccion may add or remove the record's master
    };
    struct SinDiario {};                     // thrown at the first trigger if no undo log has the changes before it

    [[nodiscard]] unsigned short Intenta(VCTablaPtr const &pTabla, std::function<unsigned short(VCTablaGuardada &)> const &escribe);
    unsigned short Paso(std::function<unsigned short()> const &paso);
    void EmpiezaPasos();
    bool Espera(Obstaculo const &obstaculo);
    void Acaba(VCFichas::Respuesta const &responde);
    void DeshaceTodo(VCTransaccion::EFin eFin);
    void Retira();                           // rolls back this write

    void ExigeAbierta() const;
    void TomaTurno();
    void ConfirmaTurno();
    void DescartaTurno();

    VCFichas &m_fichas;
    const VCTransaccionPtr m_pTransaccion;
    VCEjecucion &m_ejecucion;
    const bool m_bSuelta;                    // true: the caller uses no transaction
    const quint32 m_nLugar;                  // sequence number before the write
    const quint32 m_nOperaciones;
    bool m_bPorPasos = false;
    std::optional<VCEscritura> m_turno;
    // Records that were added, deleted or given another code in the current SQL
    // transaction. Its commit passes them to m_pTransaccion.
    QList<VCFichaID> m_inciertas;
    quint32 m_nCedente = 0;                  // transaction that has removed a key found by the checks, or 0
    QPair<quint32, int> m_esperado;          // pointer field (table, place) whose master this write has waited for
};
