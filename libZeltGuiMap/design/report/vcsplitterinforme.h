#pragma once
#include "editviews/base/objetovivo.h"
#include "shell/windows/vcsplitter.h"

class VCTrackerContenedor;
class VCWidgetSeccionInforme;

// The sections of a report, one below the other. Dragging the handle below a section
// changes its height and moves the others.
class VCSplitterInforme : public VCSplitter
{
    Q_OBJECT
public:
    explicit VCSplitterInforme(QWidget *pParent);

    void SetMapInforme(VCMapObjeto *pInforme);           // call it again after changes; keeps the selection
    QList<VCTrackerContenedor *> GetTrackers() const;
    VCTrackerContenedor *GetTrackerActivo() const;       // null if the report itself is selected
    void SelectMapObjeto(VCMapObjeto *pObjeto);
    void ActualizaSeccionesSplitter(bool bRecrear);

signals:
    void TrackerCreado(VCTrackerContenedor *pTracker);
    void SeleccionChanged(VCMapObjeto *pMapObjeto);

protected:
    void mousePressEvent(QMouseEvent *pEvento) override;
    void keyPressEvent(QKeyEvent *pEvento) override;

private:
    void CreaSeccionesSplitter();
    bool NecesitaLimpiarSplitter() const;
    VCWidgetSeccionInforme *BuscaWidgetSeccionInforme(VCMapObjeto const *pObjeto) const;
    void Activa(VCWidgetSeccionInforme *pSeccion);
    void OnChangeSelection(VCMapObjeto *pObjeto);
    void Redimensiona(VCWidgetSeccionInforme *pSeccion, QSize const &contenido);

    VCObjetoVivo m_pInforme;
    QList<VCWidgetSeccionInforme *> m_secciones;         // all panes except the last one
    VCWidgetSeccionInforme *m_pActiva = nullptr;
    QWidget *m_pRelleno;                                 // the last pane: room to drag the handles into
};
