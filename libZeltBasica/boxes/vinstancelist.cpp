/*
 * Fills the list with its own VCInstancia copies of the instances passed in; the previous elements
 * are deleted first, which ends the validity of pointers from getAt().
 */
#include "vinstancelist.h"
#include "boxes/vcinstanciaapp.h"
#include "boxes/vcinstanciadatos.h"

template <typename T> void VInstanceList::Copia(QList<T> const &instancias)
{
    qDeleteAll(m_instancias);
    m_instancias.clear();
    for (T const &instancia : instancias) {
        auto *pCopia = new VCInstancia(instancia);
        pCopia->setParent(this);
        m_instancias.append(pCopia);
    }
}

void VInstanceList::SetInstancias(QList<VCInstanciaApp> &instancias)
{
    Copia(instancias);
}

void VInstanceList::SetInstancias(QList<VCInstanciaDatos> &instancias)
{
    Copia(instancias);
}
