/*
 * Declares the report's design view, which leaves sections, trackers and the active selection to
 * its splitter and answers the base class by asking it.
 */
#pragma once
#include "design/views/vcmapdisenoeditview.h"

class VCSplitterInforme;

// The designer of a report. Its commands and the clipboard act on the active section.
class VCMapInformeEditView : public VCMapDisenoEditView
{
    Q_OBJECT
public:
    explicit VCMapInformeEditView(VCMapObjeto *pInforme, QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());

    VCTrackerContenedor *GetTrackerActivo() const override;
    void Reset() override;
    void SelectMapObjeto(VCMapObjeto *pObjeto) override;

protected:
    QList<VCTrackerContenedor *> GetTrackers() const override;
    void OnUpdateViewMOModificado(VCMapObjeto const *pObjeto, int nFila, EPropiedadComun eComun) override;
    void OnUpdateViewMOOrdenFisicoModificado(VCMapObjeto const *pContenedor) override;
    void focusInEvent(QFocusEvent *pEvento) override;

private:
    // Created in the constructor and then given to the scroll area, which owns it as its widget.
    VCSplitterInforme *m_pSplitter;
};
