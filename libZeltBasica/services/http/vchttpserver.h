#pragma once
#include <QObject>

class VCHttpRequest;
class VCHttpResponse;

// Creates requests and responses for a program that receives them from the web. They are children of this object.
class VCHttpServer : public QObject
{
    Q_OBJECT
public:
    explicit VCHttpServer(QObject *pPadre) : QObject(pPadre) {}

    virtual VCHttpRequest *NewHttpRequest();
    virtual VCHttpResponse *NewHttpResponse();
    // Without effect: the program that receives the requests has its own listener.
    bool Listen(quint16) { return true; }
    void SetSsl(bool) {}
};
