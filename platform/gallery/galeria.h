#pragma once
#include <QCoreApplication>
#include <QList>

class QWidget;

// A page of the gallery. A file pagina_*.cpp registers its own with a static row:
//   static const VCPaginaGaleria pagina(20, QT_TRANSLATE_NOOP("Galeria", "Editores"), CreaPaginaEditores);
// The function is called again after each change of language. Texts of the pages: Texto("…").
struct VCPaginaGaleria
{
    VCPaginaGaleria(int nOrden, char const *pszTitulo, QWidget *(*crea)());

    static QList<VCPaginaGaleria const *> GetPaginas();      // by order number

    int m_nOrden;
    char const *m_pszTitulo;
    QWidget *(*m_crea)();
};

inline QString Texto(char const *pszTexto)
{
    return QCoreApplication::translate("Galeria", pszTexto);
}
