#pragma once
#include "editviews/processes/vclineasprocesomodel.h"

// The lines of the process that stands in the debugger. Its marks may be changed although no box is held here; they last
// as long as the program.
class VCDebugInstruccionesModel : public VCLineasProcesoModel
{
    Q_OBJECT
public:
    enum { eColTexto, eColEstado, eColPunto };

    explicit VCDebugInstruccionesModel(QObject *pParent = nullptr);

    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    VCMapObjeto const *getNextOverInstruccion() const;    // the next one that is switched on and not nested in this; or null

    void toggleBreakPoint(QModelIndex const &index);
    void removeAllBreakPoint();
    void toggleActivaInstruccion(QModelIndex const &index);

    VCMapObjeto const *m_pMOInstruccionParada = nullptr;  // where the process waits

private:
    template <typename Cambio> void Cambia(Cambio cambio);
};
