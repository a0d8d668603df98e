#pragma once
#include "vcwidgettracker.h"
#include <QCoreApplication>
#include <QList>

// The selected controls of a container, in the order of their selection, and the operations on all of them. The others are
// aligned with the leader, and the property grid shows its properties.
class VCWidgetTrackerGestor
{
    Q_DECLARE_TR_FUNCTIONS(VCWidgetTrackerGestor)
public:
    enum ETipoResize { eMismoAncho, eMismoAlto, eMismoSize };

    explicit VCWidgetTrackerGestor(VCTrackerContenedor *pTracker) : m_pTracker(pTracker) {}
    ~VCWidgetTrackerGestor() { BorraTrackers(); }

    // --- The selection. These functions emit no signals: VCTrackerContenedor does, after each gesture. ---
    QList<VCWidgetTracker *> const &GetTrackers() const { return m_trackers; }
    VCWidgetTracker *GetTrackerLider() const { return m_pLider; }    // null if nothing is selected
    VCWidgetTracker *GetTracker(VCControlFantasma const *pFantasma) const;
    VCWidgetTracker *AddTracker(VCControlFantasma *pFantasma);       // the first one becomes the leader
    void SetTrackerLider(VCWidgetTracker *pTracker) { m_pLider = pTracker; }
    void QuitaTracker(VCWidgetTracker *pTracker);
    void BorraTrackers();
    QRect CalculaRectTrackers() const;

    // --- Call these only in an open undo step. They move or enlarge all selected controls by the same amount. ---
    void MoveRubberbands(QPoint const &delta);
    void FitTrackersToRubberbands();
    void RemoveRubberbands();
    void DesplazaTrackers(Qt::Orientation orientacion, int nPixels);
    void ResizeTrackers(Qt::Orientation orientacion, int nPixels);
    void MeteEnContenedor();                             // ignores the grid

    // --- Each of these is an undo step. They do nothing if the container may not be changed. ---
    void AlinearControles(Qt::Alignment alineacion);
    void AdjuntarControles(Qt::Orientation orientacion);
    void RepartirControles(Qt::Orientation orientacion);
    void CentrarControles(Qt::Orientation orientacion);
    void ResizeControles(ETipoResize eTipo);
    void ResizeControlesToContent();
    void RemoveAll();

private:
    Q_DISABLE_COPY(VCWidgetTrackerGestor)
    template <typename Haz> void EnUnPaso(QString const &szTexto, Haz haz);
    void Desplaza(QPoint const &delta);
    QList<VCWidgetTracker *> GetListaOrdenadaTrackers(Qt::Orientation orientacion) const;
    static int CalculaEspacioEntreControles(Qt::Orientation orientacion, QList<VCWidgetTracker *> const &ordenados);

    VCTrackerContenedor *m_pTracker;
    QList<VCWidgetTracker *> m_trackers;                 // owned
    VCWidgetTracker *m_pLider = nullptr;
};
