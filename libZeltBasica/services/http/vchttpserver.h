#pragma once
#include <QObject>

class VCHttpRequest;
class VCHttpResponse;

// Makes requests and responses for a program that receives them from the web. They are its children.
class VCHttpServer : public QObject
{
    Q_OBJECT
public:
    explicit VCHttpServer(QObject *pPadre) : QObject(pPadre) {}

    virtual VCHttpRequest *NewHttpRequest();
    virtual VCHttpResponse *NewHttpResponse();
    // The program that listens does it in its own way.
    bool Listen(quint16) { return true; }
    void SetSsl(bool) {}
};
