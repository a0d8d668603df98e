#pragma once
class VCPVControl;
class VCVentanaCliente;

// Commands that open new views of the current view's list. They don't change the list itself.
void MultiparteLista(VCVentanaCliente &ventana, VCPVControl &control);       // a view for each value of a field
void AbreDuplicados(VCVentanaCliente &ventana, VCPVControl &control);        // the records that share the value of a field
void AbreConOtroVisor(VCVentanaCliente &ventana, VCPVControl &control);
void Navega(VCVentanaCliente &ventana, VCPVControl &control, int nModo);     // nModo: VCNaveganteDlg::EModo; also from forms
void AbreTodosLosCampos(VCVentanaCliente &ventana);
void AbreConPlurales(VCVentanaCliente &ventana);                             // with the related records of the current one
void AbreComoCasillas(VCVentanaCliente &ventana);                            // a picture or a text of each record
void AbreComoCarrusel(VCVentanaCliente &ventana);                            // a picture of each, in a cover flow
void BuscaPalabras(VCVentanaCliente &ventana, bool bTrozos);                 // searches all records of the list's table
