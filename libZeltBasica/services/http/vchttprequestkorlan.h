#pragma once
#include "services/http/vchttprequest.h"

class QImage;
class VCCampoObjeto;
class VCMapCaja;
class VCMapObjeto;
class VCProcesador;

// A request for a process or picture of a box: …/[name_dat or name_app/]PROCESS[.pro], or PICTURE.png, .jpg or .jpeg.
// Processes must be marked as accessible from the web. If there is no such object, the response isn't changed.
class VCHttpRequestKorlan : public VCHttpRequest
{
    Q_OBJECT
public:
    explicit VCHttpRequestKorlan(QObject *pPadre) : VCHttpRequest(pPadre) {}

    void Procesar(VCHttpResponse *pResponse, QString const &szUri) override;     // szUri null: the request's URI
    // …/obj/…/…/…: to be overridden by programs that serve the pictures in records.
    virtual bool GetCampoObjetoUri(QStringList const &, VCCampoObjeto &) const { return false; }
    VCMapObjeto const *GetMapObjetoUri(QStringList const &partes) const;
    void ImageToResponse(QImage const &imagen, QStringList const &partes, VCHttpResponse *pResponse) const;
    void ProcesoToResponse(VCMapObjeto const *pProceso, VCHttpResponse *pResponse) const;

    // Set by the program that received the request; not owned. Without a processor no process is run.
    VCMapCaja const *m_pCaja = nullptr;
    VCProcesador *m_pProcesador = nullptr;
};
