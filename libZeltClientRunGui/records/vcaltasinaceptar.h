#pragma once
#include "model/values/vcidentificadorprimario.h"
#include <QList>
#include <QSet>
#include <map>
#include <memory>
#include <set>
#include <tuple>
#include <vector>

class VCClientFicha;
class VCMainSucursalRunData;

// A new record that its first line has stored before the user accepts it. While this lives it knows what the user adds, so that
// all of it can be taken back, and nothing that others have added or that he has accepted for itself.
class VCAltaSinAceptar
{
public:
    explicit VCAltaSinAceptar(QList<VCClientFicha *> const &otras);                      // before the record is written
    ~VCAltaSinAceptar();
    Q_DISABLE_COPY(VCAltaSinAceptar)

    void Guardada(VCClientFicha &ficha, QList<VCClientFicha *> const &otras);            // otras: shown with it; some are new or changed, too
    bool Borra(VCClientFicha const &ficha, unsigned int nTransaccion);                   // false: undo the transaction, it must stay

    // For whoever adds any record, on the interface's thread.
    static void Anota(VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla, unsigned int nDir);
    // The record stays, whatever becomes of those that it points to; but it goes with the new ones in whose forms it was written, and
    // so does what triggers have added to it, if it has just been added.
    static void Acepta(VCClientFicha &ficha, QSet<unsigned int> const &suyas, bool bRecienAgregada);

    const unsigned int m_nNumero;

private:
    using Alta = std::tuple<VCMainSucursalRunData *, VCIdentificadorPrimario, unsigned int>;
    static Alta GetAlta(VCClientFicha const &ficha, unsigned int nDir);
    QString GetMotivoParaQuedar(VCClientFicha const &plural, unsigned int nDir) const;   // empty: it may go
    bool BorraPlurales(VCClientFicha &ficha, unsigned int nTransaccion);
    bool ParteAlgunProceso() const;
    static void AnotaLoDeSusTriggers(VCClientFicha &ficha);
    static bool Repone(VCClientFicha const &cambiada, unsigned int nTransaccion);

    Alta m_ficha;                                         // the record itself
    std::map<Alta, unsigned int> m_altas;                 // added while this lives, each with the run that did (VCIntento::GetMarca()); 0: the user
    std::set<Alta> m_borradas;                            // by the last Borra
    std::vector<std::pair<std::unique_ptr<VCClientFicha>, unsigned int>> m_conElla;      // shown with it and added with it, and where
    std::vector<std::unique_ptr<VCClientFicha>> m_cambiadas;                             // shown with it and changed by the user: his, over what was stored before
};
