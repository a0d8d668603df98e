#pragma once
#include "editviews/processes/vclineasprocesomodel.h"

// The lines of the process that is stopped in the debugger. Breakpoints can be set and lines disabled although the box
// isn't locked for editing. These changes aren't saved.
class VCDebugInstruccionesModel : public VCLineasProcesoModel
{
    Q_OBJECT
public:
    enum { eColTexto, eColEstado, eColPunto };

    explicit VCDebugInstruccionesModel(QObject *pParent = nullptr);

    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    VCMapObjeto const *getNextOverInstruccion() const;    // next enabled line that isn't nested in the stopped one; or null

    void toggleBreakPoint(QModelIndex const &index);
    void removeAllBreakPoint();
    void toggleActivaInstruccion(QModelIndex const &index);

    VCMapObjeto const *m_pMOInstruccionParada = nullptr;  // the line at which the process is stopped

private:
    template <typename Cambio> void Cambia(Cambio cambio);
};
