#pragma once
#include "catalogue/forms/control.h"
#include "catalogue/forms/formulario.h"
#include "piezas.h"
#include <QRect>

VCMapObjeto *Formulario(VCMapCaja *pCaja, char const *pszTabla, char const *pszID, char const *pszNombre);   // null: no origin
VCMapObjeto *Pagina(VCMapObjeto *pSeparador, VCMapObjeto const *pFormulario);
VCMapObjeto *ConId(VCMapObjeto *pControl, char const *pszID);

// Arranges the controls of a form in rows. A row is a horizontal layout with a label and its control.
class Filas
{
public:
    struct Boton
    {
        Boton(char const *pszNombre, EMIComandosControl eComando) : pszNombre(pszNombre), eComando(eComando) {}
        Boton(char const *pszNombre, VCMapObjeto const *pObjeto);            // runs a process, handler or action
        char const *pszNombre;
        EMIComandosControl eComando;
        VCMapObjeto const *pObjeto = nullptr;
    };

    Filas(VCMapObjeto *pFormulario, int nAncho, int nAlto);

    // Creates columns of these widths, each with its own rows. The rest of the form's width stays empty.
    QList<Filas> Columnas(int nAlto, std::initializer_list<int> anchos);

    // Campo adds a control for "#FIELD" in a new row, Sigue in the same row. nAncho 0: the rest of the row.
    VCMapObjeto *Campo(EMITipoControl eTipo, char const *pszFormula, int nAncho = 0);
    VCMapObjeto *Sigue(EMITipoControl eTipo, char const *pszFormula, int nAncho = 0);
    VCMapObjeto *CampoSi(char const *pszCondicion, EMITipoControl eTipo, char const *pszFormula, int nAncho);    // shown conditionally
    VCMapObjeto *Variable(EMITipoControl eTipo, char const *pszVariable, char const *pszTexto, int nAncho = 130);
    VCMapObjeto *Ancho(EMITipoControl eTipo, char const *pszNombre, int nAlto);                  // as wide as the form
    VCMapObjeto *Vista(QList<VCMapObjeto const *> const &objetos, int nAlto);                    // shows the result of these objects
    QList<VCMapObjeto *> Botones(std::initializer_list<Boton> botones);
    void AceptarYCancelar();

private:
    static constexpr int nMargen = 12, nEntre = 6, nEtiqueta = 120;
    Filas(VCMapObjeto *pFormulario, QRect const &zona) : m_pFormulario(pFormulario), m_zona(zona), m_y(zona.y() - nEntre) {}
    int Derecha() const { return m_zona.x() + m_zona.width(); }
    VCMapObjeto *CampoDe(char const *pszFormula) const;
    VCMapObjeto *Suelto(EMITipoControl eTipo, char const *pszNombre, int nAncho);
    VCMapObjeto *Empieza(int nAlto);                      // starts a row and returns it
    void Etiqueta(VCMapObjeto *pEtiqueta);

    VCMapObjeto *m_pFormulario;
    VCMapObjeto *m_pEtiqueta = nullptr;                   // label of the last row
    QRect m_zona;
    int m_x = 0;
    int m_y;
    int m_nAlto = 0;
};
