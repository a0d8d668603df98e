<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>AyudaComando</name>
    <message>
        <source>%1 (opcional)</source>
        <translation>%1 (optional)</translation>
    </message>
    <message>
        <source>Si la variable no existe, se crea.</source>
        <translation>The variable is created if it doesn&apos;t exist.</translation>
    </message>
    <message>
        <source>Puede usarse con cualquier origen.</source>
        <translation>May be used with any source.</translation>
    </message>
    <message>
        <source>Origen que necesita: %1.</source>
        <translation>Source that it needs: %1.</translation>
    </message>
    <message>
        <source>Tiene líneas anidadas, con el mismo origen.</source>
        <translation>Has nested lines, with the same source.</translation>
    </message>
    <message>
        <source>Tiene líneas anidadas, cuyo origen depende del objeto elegido.</source>
        <translation>Has nested lines, whose source depends on the chosen object.</translation>
    </message>
    <message>
        <source>Tiene líneas anidadas, cuyo origen es una ficha.</source>
        <translation>Has nested lines, whose source is a record.</translation>
    </message>
    <message>
        <source>Tiene líneas anidadas, cuyo origen es una lista.</source>
        <translation>Has nested lines, whose source is a list.</translation>
    </message>
    <message>
        <source>Necesita la interfaz: no se ejecuta en segundo plano ni en el servidor.</source>
        <translation>Needs the interface: it doesn&apos;t run in the background or on the server.</translation>
    </message>
    <message>
        <source>Parámetros</source>
        <translation>Parameters</translation>
    </message>
</context>
<context>
    <name>VCComandosDlg</name>
    <message>
        <source>Selección de comando de instrucción</source>
        <translation>Choose the instruction&apos;s command</translation>
    </message>
    <message>
        <source>Filtro:</source>
        <translation>Filter:</translation>
    </message>
</context>
<context>
    <name>VCComandosModel</name>
    <message>
        <source>Grupos y comandos</source>
        <translation>Groups and commands</translation>
    </message>
</context>
<context>
    <name>VCDebugProcesosView</name>
    <message>
        <source>Variables locales</source>
        <translation>Local variables</translation>
    </message>
    <message>
        <source>Variables globales</source>
        <translation>Global variables</translation>
    </message>
    <message>
        <source>%1: %2</source>
        <translation>%1: %2</translation>
    </message>
</context>
<context>
    <name>VCDebugVariablesModel</name>
    <message>
        <source>Tipo</source>
        <translation>Type</translation>
    </message>
    <message>
        <source>Valor</source>
        <translation>Value</translation>
    </message>
</context>
<context>
    <name>VCListado</name>
    <message>
        <source>No se ha podido imprimir el documento</source>
        <translation>The document could not be printed</translation>
    </message>
    <message>
        <source>Exportar a pdf</source>
        <translation>Export to PDF</translation>
    </message>
    <message>
        <source>PDF Document</source>
        <translation>PDF Document</translation>
    </message>
    <message>
        <source>No se ha podido escribir el fichero %1: %2</source>
        <translation>The file %1 could not be written: %2</translation>
    </message>
</context>
<context>
    <name>VCMapInstruccionEditor</name>
    <message>
        <source>Este comando no puede usarse aquí.</source>
        <translation>This command cannot be used here.</translation>
    </message>
    <message>
        <source>Ayuda (%1)</source>
        <translation>Help (%1)</translation>
    </message>
    <message>
        <source>Parámetros</source>
        <translation>Parameters</translation>
    </message>
    <message>
        <source>%1 (opcional)</source>
        <translation>%1 (optional)</translation>
    </message>
</context>
<context>
    <name>VCMapInstruccionesEditView</name>
    <message>
        <source>Instrucciones</source>
        <translation>Instructions</translation>
    </message>
    <message>
        <source>Instrucción</source>
        <translation>Instruction</translation>
    </message>
    <message>
        <source>Ayuda</source>
        <translation>Help</translation>
    </message>
    <message>
        <source>Añadir línea</source>
        <translation>Add line</translation>
    </message>
    <message>
        <source>Añadir línea (%1, %2, %3)</source>
        <translation>Add line (%1, %2, %3)</translation>
    </message>
    <message>
        <source>Insertar línea</source>
        <translation>Insert line</translation>
    </message>
    <message>
        <source>Insertar línea (%1 ó %2)</source>
        <translation>Insert line (%1 or %2)</translation>
    </message>
    <message>
        <source>Borrar línea</source>
        <translation>Delete line</translation>
    </message>
    <message>
        <source>Activar/Desactivar línea</source>
        <translation>Switch line on/off</translation>
    </message>
    <message>
        <source>Expandir todo el árbol</source>
        <translation>Expand all</translation>
    </message>
    <message>
        <source>Contraer todo el árbol</source>
        <translation>Collapse all</translation>
    </message>
    <message>
        <source>Expandir rama</source>
        <translation>Expand branch</translation>
    </message>
    <message>
        <source>Contraer rama</source>
        <translation>Collapse branch</translation>
    </message>
    <message>
        <source>Seleccionar todo</source>
        <translation>Select all</translation>
    </message>
    <message>
        <source>Imprimir</source>
        <translation>Print</translation>
    </message>
    <message>
        <source>Imprimir a fichero pdf</source>
        <translation>Print to a PDF file</translation>
    </message>
    <message>
        <source>Conmutar punto de interrupción</source>
        <translation>Toggle breakpoint</translation>
    </message>
    <message>
        <source>Eliminar todos los puntos de interrupción</source>
        <translation>Remove all breakpoints</translation>
    </message>
    <message>
        <source>%1 de %2</source>
        <translation>%1 of %2</translation>
    </message>
    <message>
        <source>Instrucción | Origen - </source>
        <translation>Instruction | Source - </translation>
    </message>
</context>
<context>
    <name>VCMapInstruccionesModel</name>
    <message>
        <source>Descripcion</source>
        <translation>Description</translation>
    </message>
    <message>
        <source>Comando</source>
        <translation>Command</translation>
    </message>
    <message>
        <source>Parámetro %1</source>
        <translation>Parameter %1</translation>
    </message>
    <message>
        <source>Modificar %1</source>
        <translation>Change %1</translation>
    </message>
</context>
<context>
    <name>VCMapObjetoTreeEditView</name>
    <message>
        <source>Esta seguro de eliminar los objetos</source>
        <translation>Are you sure that you want to delete the objects?</translation>
    </message>
</context>
<context>
    <name>VCMapTablaEditView</name>
    <message>
        <source>Tablas</source>
        <translation>Tables</translation>
    </message>
    <message>
        <source>Nuevo campo</source>
        <translation>New field</translation>
    </message>
    <message>
        <source>Nuevo enlace a maestro</source>
        <translation>New link to a master</translation>
    </message>
    <message>
        <source>Nuevo enlace a estatica</source>
        <translation>New link to a static table</translation>
    </message>
    <message>
        <source>Nuevo índice</source>
        <translation>New index</translation>
    </message>
    <message>
        <source>Nuevo índice del campo</source>
        <translation>New index on the field</translation>
    </message>
    <message>
        <source>Nueva actualización</source>
        <translation>New update</translation>
    </message>
    <message>
        <source>Nueva actualización de un total del maestro (elija antes el campo que enlaza con él)</source>
        <translation>New update of a total of the master (choose the field that links to it first)</translation>
    </message>
    <message>
        <source>Nuevo trigger</source>
        <translation>New trigger</translation>
    </message>
    <message>
        <source>Borrar subobjeto</source>
        <translation>Delete sub-object</translation>
    </message>
    <message>
        <source>Imprimir</source>
        <translation>Print</translation>
    </message>
    <message>
        <source>Imprimir a fichero pdf</source>
        <translation>Print to a PDF file</translation>
    </message>
    <message>
        <source>Triggers</source>
        <translation>Triggers</translation>
    </message>
    <message>
        <source>Esta tabla ya tiene definidos todos los tipos de trigger disponibles</source>
        <translation>This table already has every kind of trigger</translation>
    </message>
    <message>
        <source>Seleccione el tipo de trigger:</source>
        <translation>Choose the kind of trigger:</translation>
    </message>
</context>
<context>
    <name>VCMapTablaEstaticaEditView</name>
    <message>
        <source>Tablas estaticas</source>
        <translation>Static tables</translation>
    </message>
    <message>
        <source>Nuevo ítem</source>
        <translation>New item</translation>
    </message>
    <message>
        <source>Borrar subobjeto</source>
        <translation>Delete sub-object</translation>
    </message>
</context>
<context>
    <name>VCMapTablaEstaticaModel</name>
    <message>
        <source>Dibujo</source>
        <translation>Picture</translation>
    </message>
</context>
<context>
    <name>VCMapTablaModel</name>
    <message>
        <source>Tipo</source>
        <translation>Type</translation>
    </message>
    <message>
        <source>Long.</source>
        <translation>Length</translation>
    </message>
    <message>
        <source>Enlace</source>
        <translation>Link</translation>
    </message>
    <message>
        <source>%1 Indice: %2</source>
        <translation>%1 Index: %2</translation>
    </message>
</context>
</TS>
