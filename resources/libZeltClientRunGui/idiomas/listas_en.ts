<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en" sourcelanguage="es">
<context>
    <name>VCBusquedaPalabrasDlg</name>
    <message>
        <source>Búsqueda por palabras</source>
        <translation>Search by words</translation>
    </message>
    <message>
        <source>Palabras a buscar:</source>
        <translation>Words to look for:</translation>
    </message>
    <message>
        <source>Búsqueda por trozos de palabras</source>
        <translation>Search by parts of words</translation>
    </message>
    <message>
        <source>Trozos de palabras a buscar:</source>
        <translation>Parts of words to look for:</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>No hay ninguna palabra</source>
        <translation>There is no word to look for</translation>
    </message>
</context>
<context>
    <name>VCCestaDlg</name>
    <message>
        <source>Mover los seleccionados</source>
        <translation>Move the selected records</translation>
    </message>
    <message>
        <source>Copiar los seleccionados</source>
        <translation>Copy the selected records</translation>
    </message>
    <message>
        <source>Quita de la cesta los seleccionados</source>
        <translation>Remove the selected records from the basket</translation>
    </message>
    <message>
        <source>Seleccionar todos</source>
        <translation>Select all</translation>
    </message>
    <message>
        <source>Salir</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>Cestas de %1</source>
        <translation>Baskets of %1</translation>
    </message>
</context>
<context>
    <name>VCCestaDock</name>
    <message>
        <source>Cestas de %1</source>
        <translation>Baskets of %1</translation>
    </message>
</context>
<context>
    <name>VCListProModel</name>
    <message>
        <source>...</source>
        <translation>...</translation>
    </message>
</context>
<context>
    <name>VCModeloDeCeldas</name>
    <message>
        <source>...</source>
        <translation>...</translation>
    </message>
    <message>
        <source>No se ha podido copiar la selección</source>
        <translation>The selection could not be copied</translation>
    </message>
    <message>
        <source>Copiando selección...</source>
        <translation>Copying the selection...</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Alta ficha %1</source>
        <translation>New record %1</translation>
    </message>
    <message>
        <source>Error al dar alta de ficha de: %1</source>
        <translation>The new record could not be added to: %1</translation>
    </message>
    <message>
        <source>Al dejar la fila se guardará lo que usted ha escrito. Con Escape queda lo del otro usuario.</source>
        <translation>When you leave the row, what you have typed will be saved. Escape keeps what the other user has saved.</translation>
    </message>
    <message>
        <source>La ficha de %1 está ocupada</source>
        <translation>Somebody else is using this record of %1</translation>
    </message>
    <message>
        <source>Ficha ocupada</source>
        <translation>Record in use</translation>
    </message>
    <message>
        <source>Error al modificar ficha de: %1</source>
        <translation>The record could not be saved in: %1</translation>
    </message>
</context>
<context>
    <name>VCPVControl</name>
    <message>
        <source>Exportar a xml</source>
        <translation>Export to XML</translation>
    </message>
    <message>
        <source>Ficheros xml (*.xml)</source>
        <translation>XML files (*.xml)</translation>
    </message>
    <message>
        <source>Fichero xml guardado correctamente:
%1</source>
        <translation>The XML file has been saved:
%1</translation>
    </message>
    <message>
        <source>No se han podido leer todas las fichas</source>
        <translation>Not all records could be read</translation>
    </message>
    <message>
        <source>Error al abrir el fichero %1:
%2.</source>
        <translation>The file %1 could not be written:
%2.</translation>
    </message>
    <message>
        <source>Vistas alternativas</source>
        <translation>Alternative views</translation>
    </message>
</context>
<context>
    <name>VCPVControlAlternadorLista</name>
    <message>
        <source>Siguiente</source>
        <translation>Next</translation>
    </message>
    <message>
        <source>Anterior</source>
        <translation>Previous</translation>
    </message>
</context>
<context>
    <name>VCPVControlLista</name>
    <message>
        <source>Ordenar</source>
        <translation>Sort</translation>
    </message>
    <message>
        <source>Modificar campo si...</source>
        <translation>Change field if...</translation>
    </message>
    <message>
        <source>Modificar campo</source>
        <translation>Change field</translation>
    </message>
    <message>
        <source>Modifica campo</source>
        <translation>Change field</translation>
    </message>
    <message>
        <source>Nuevo contenido:</source>
        <translation>New content:</translation>
    </message>
    <message>
        <source>Filtrar</source>
        <translation>Filter</translation>
    </message>
    <message>
        <source>&quot;%1&quot; no es un contenido de %2</source>
        <translation>&quot;%1&quot; is no content for %2</translation>
    </message>
    <message>
        <source>Ins</source>
        <translation>Ins</translation>
    </message>
    <message>
        <source>Del</source>
        <translation>Del</translation>
    </message>
</context>
<context>
    <name>VCPVControlPrintPreview</name>
    <message>
        <source>Ordenar informe</source>
        <translation>Sort report</translation>
    </message>
</context>
<context>
    <name>VCRunViewLista</name>
    <message>
        <source>Procesos de &amp;ficha</source>
        <translation>&amp;Record processes</translation>
    </message>
    <message>
        <source>Procesos de &amp;lista</source>
        <translation>&amp;List processes</translation>
    </message>
</context>
<context>
    <name>VCTabladirModel</name>
    <message>
        <source>Baja ficha %1: %2</source>
        <translation>Delete record %1: %2</translation>
    </message>
    <message>
        <source>Error al eliminar ficha de: %1</source>
        <translation>The record could not be deleted from: %1</translation>
    </message>
</context>
<context>
    <name>VCTabladirRunView</name>
    <message>
        <source>Ctrl+Shift+C</source>
        <translation>Ctrl+Shift+C</translation>
    </message>
    <message>
        <source>Esta seguro de eliminar: %1</source>
        <translation>Do you really want to delete %1?</translation>
    </message>
</context>
</TS>
