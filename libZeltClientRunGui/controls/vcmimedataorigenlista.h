#pragma once
#include <QMimeData>

class VCProcesadorListaClient;

// Records that are dragged out of a list: their numbers and, within this program, also the list.
class VCMimeDataOrigenLista : public QMimeData
{
    Q_OBJECT
public:
    explicit VCMimeDataOrigenLista(VCProcesadorListaClient const *pLista) : m_pLista(pLista) {}
    static QString GetMimeType() { return QStringLiteral("korlan/origenLista"); }
    QStringList formats() const override { return {GetMimeType()}; }
    bool hasFormat(QString const &szFormato) const override { return szFormato == GetMimeType(); }

    VCProcesadorListaClient const *m_pLista;              // not owned
};
