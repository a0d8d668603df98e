#pragma once
#include <QList>
#include <QObject>

class VCInstancia;
class VCInstanciaApp;
class VCInstanciaDatos;

// The instances of a server, for scripts. The list owns its elements.
class VInstanceList : public QObject
{
    Q_OBJECT
public:
    VInstanceList() = default;

    void SetInstancias(QList<VCInstanciaApp> &instancias);
    void SetInstancias(QList<VCInstanciaDatos> &instancias);

    Q_INVOKABLE int size() const { return m_instancias.size(); }
    Q_INVOKABLE VCInstancia *getAt(int nIndex) const { return m_instancias.value(nIndex); }

private:
    template <typename T> void Copia(QList<T> const &instancias);

    QList<VCInstancia *> m_instancias;
};
