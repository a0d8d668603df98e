#pragma once
#include "vcalmacen.h"
#include "vcfichas.h"
#include <optional>

// One write of a client or a process, with all that it brings about in other records.
//
// Until it reaches a trigger it is one SQL transaction, inside which nobody waits: what meets a busy record or key starts again
// behind it. No trigger may run inside the turn to write, nor twice: from the first one on the write goes in steps under the
// undo log, and waits between them. A write outside any transaction gets a real one for that.
class VCEscrituraFichas
{
public:
    VCEscrituraFichas(VCFichas &fichas, VCTransaccionPtr const &pTransaccion, VCEjecucion &ejecucion);

    // Whatever it answers or throws but eBien, nothing of the write stays.
    [[nodiscard]] unsigned short Haz(VCTablaPtr const &pTabla, std::function<unsigned short(VCTablaGuardada &)> const &escribe,
                       VCFichas::Respuesta const &responde);

private:
    class Guardada;                          // a table as the rules of writing see it
    struct Obstaculo {
        quint32 nTransaccion;                // that has given up a key, or 0 …
        VCFichaID ficha;                     // … and the record that another one holds
        bool bDeMaestro = false;             // that transaction decides whether this one points to anybody
    };
    struct SinDiario {};                     // a trigger was reached behind changes that no log holds

    [[nodiscard]] unsigned short Intenta(VCTablaPtr const &pTabla, std::function<unsigned short(VCTablaGuardada &)> const &escribe);
    unsigned short Paso(std::function<unsigned short()> const &paso);
    void EmpiezaPasos();
    bool Espera(Obstaculo const &obstaculo);
    void Acaba(VCFichas::Respuesta const &responde);
    void DeshaceTodo(VCTransaccion::EFin eFin);
    void Retira();                           // what this write has stored

    void ExigeAbierta() const;
    void TomaTurno();
    void ConfirmaTurno();
    void DescartaTurno();

    VCFichas &m_fichas;
    const VCTransaccionPtr m_pTransaccion;
    VCEjecucion &m_ejecucion;
    const bool m_bSuelta;                    // outside any transaction of its author's
    const quint32 m_nLugar;                  // in the undo log, before the write
    const quint32 m_nOperaciones;
    bool m_bPorPasos = false;
    std::optional<VCEscritura> m_turno;
    QList<VCFichaID> m_inciertas;            // added, deleted or with another code in this turn: the write's only once that is committed
    quint32 m_nCedente = 0;                  // the transaction that has given up a key which the checks have met
    QPair<quint32, int> m_esperado;          // the table and the field whose master this write has waited for
};
