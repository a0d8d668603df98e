#pragma once
#include "report/items/veradizographrenderer.h"

class VCMapObjeto;
class VCProcesadorListaClient;
class VCVERadizoImpresorInformes;

// Draws one of the application's charts in a customizable report: over all records of the data source that is being walked,
// or over the list that a process gives for the current record of the source that the item names. What fails draws nothing;
// a server that fails ends the run.
class VCVERadizoItemRenderingChart : public VERadizoAbstractItemRendering
{
public:
    explicit VCVERadizoItemRenderingChart(VCVERadizoImpresorInformes *pImpresor);

    void paintItem(QPainter *pPainter, VERadizoOutput *, QRectF const &rect, QString const &szValor) override;

    bool m_bOmitido = false;                              // one was left out: charts are drawn in the main thread only

private:
    VCProcesadorListaClient *CreaLista(QString const &szFuente, QString const &szProceso, QString const &szValor) const;
    void Dibuja(QPainter *pPainter, QRectF const &rect, VCMapObjeto const *pObjeto, VCProcesadorListaClient *pLista);     // takes the list

    VCVERadizoImpresorInformes *m_pImpresor;              // its owner
};
