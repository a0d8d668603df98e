#pragma once
#include "report/items/veradizographrenderer.h"

class VCMapObjeto;
class VCProcesadorListaClient;
class VCVERadizoImpresorInformes;

// Draws a chart of the application in a customizable report: with all records of the current data source, or with the
// list that a process returns for the current record of the source that the item names. Draws nothing after a failure.
// If the server has failed, the report ends.
class VCVERadizoItemRenderingChart : public VERadizoAbstractItemRendering
{
public:
    explicit VCVERadizoItemRenderingChart(VCVERadizoImpresorInformes *pImpresor);

    void paintItem(QPainter *pPainter, VERadizoOutput *, QRectF const &rect, QString const &szValor) override;

    bool m_bOmitido = false;                              // true: a chart was skipped, because it needs the main thread

private:
    VCProcesadorListaClient *CreaLista(QString const &szFuente, QString const &szProceso, QString const &szValor) const;
    // Takes ownership of pLista.
    void Dibuja(QPainter *pPainter, QRectF const &rect, VCMapObjeto const *pObjeto, VCProcesadorListaClient *pLista);

    VCVERadizoImpresorInformes *m_pImpresor;              // owns this object
};
