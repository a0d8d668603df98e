#pragma once
#include "editviews/base/objetovivo.h"
#include "shell/windows/vcsplitter.h"

class VCTrackerContenedor;
class VCWidgetSeccionInforme;

// The sections of a report, one below the other. The handle under each sets its height and moves the rest along.
class VCSplitterInforme : public VCSplitter
{
    Q_OBJECT
public:
    explicit VCSplitterInforme(QWidget *pParent);

    void SetMapInforme(VCMapObjeto *pInforme);           // again after a change; the selection stays
    QList<VCTrackerContenedor *> GetTrackers() const;
    VCTrackerContenedor *GetTrackerActivo() const;       // null while the report itself is selected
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
    QList<VCWidgetSeccionInforme *> m_secciones;         // its panes, but for the last
    VCWidgetSeccionInforme *m_pActiva = nullptr;
    QWidget *m_pRelleno;                                 // the last: room to drag the handles into
};
