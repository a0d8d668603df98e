<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>QObject</name>
    <message>
        <source>Imprimir a fichero</source>
        <translation>Print to file</translation>
    </message>
    <message>
        <source>Ficheros de impresión (*.pdf *.ps)</source>
        <translation>Print files (*.pdf *.ps)</translation>
    </message>
</context>
<context>
    <name>VCCajaColoresTab</name>
    <message>
        <source>&amp;Eliminar Paleta</source>
        <translation>&amp;Remove Palette</translation>
    </message>
    <message>
        <source>Colores de la paleta</source>
        <translation>Colours of the palette</translation>
    </message>
    <message>
        <source>&amp;Añadir Paleta</source>
        <translation>&amp;Add Palette</translation>
    </message>
    <message>
        <source>Paleta:</source>
        <translation>Palette:</translation>
    </message>
    <message>
        <source>Paleta%1</source>
        <translation>Palette%1</translation>
    </message>
</context>
<context>
    <name>VCCajaDialog</name>
    <message>
        <source>Nuevo proyecto</source>
        <translation>New project</translation>
    </message>
    <message>
        <source>Propiedades del proyecto</source>
        <translation>Project properties</translation>
    </message>
    <message>
        <source>&amp;General</source>
        <translation>&amp;General</translation>
    </message>
    <message>
        <source>&amp;Herencia</source>
        <translation>&amp;Inheritance</translation>
    </message>
    <message>
        <source>&amp;Colores</source>
        <translation>&amp;Colours</translation>
    </message>
    <message>
        <source>&amp;Fuentes</source>
        <translation>&amp;Fonts</translation>
    </message>
    <message>
        <source>&amp;Idiomas</source>
        <translation>&amp;Languages</translation>
    </message>
    <message>
        <source>Co&amp;mentarios</source>
        <translation>Co&amp;mments</translation>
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
        <source>en</source>
        <translation>at</translation>
    </message>
    <message>
        <source>Local</source>
        <translation>Local</translation>
    </message>
    <message>
        <source>Contraseña no confirmada</source>
        <translation>The passwords do not match</translation>
    </message>
    <message>
        <source>El proyecto %1 ha de tener al menos un idioma.

Se le ha añadido el idioma del sistema.</source>
        <translation>Project %1 must have at least one language.

The system&apos;s language has been added to it.</translation>
    </message>
</context>
<context>
    <name>VCCajaFontsTab</name>
    <message>
        <source>AaBbYyZz</source>
        <translation>AaBbYyZz</translation>
    </message>
    <message>
        <source>&amp;Eliminar Fuente</source>
        <translation>&amp;Remove Font</translation>
    </message>
    <message>
        <source>Clave</source>
        <translation>Key</translation>
    </message>
    <message>
        <source>Fuente</source>
        <translation>Font</translation>
    </message>
    <message>
        <source>&amp;Añadir Fuente</source>
        <translation>&amp;Add Font</translation>
    </message>
    <message>
        <source>Nueva</source>
        <translation>New</translation>
    </message>
    <message>
        <source>La clave de la fuente está vacía</source>
        <translation>The font&apos;s key is empty</translation>
    </message>
    <message>
        <source>Ya existe otra fuente con esa clave</source>
        <translation>Another font has that key</translation>
    </message>
</context>
<context>
    <name>VCCajaGeneralTab</name>
    <message>
        <source>Solución:</source>
        <translation>Solution:</translation>
    </message>
    <message>
        <source>Nombre:</source>
        <translation>Name:</translation>
    </message>
    <message>
        <source>Versión:</source>
        <translation>Version:</translation>
    </message>
    <message>
        <source>Alias:</source>
        <translation>Alias:</translation>
    </message>
    <message>
        <source>Id. del fichero:</source>
        <translation>File id:</translation>
    </message>
    <message>
        <source>Guardada:</source>
        <translation>Saved:</translation>
    </message>
    <message>
        <source>Nº Historia:</source>
        <translation>History no.:</translation>
    </message>
    <message>
        <source>Icono 32x32:</source>
        <translation>Icon 32x32:</translation>
    </message>
    <message>
        <source>Icono 64x64:</source>
        <translation>Icon 64x64:</translation>
    </message>
    <message>
        <source>Protección contra edición</source>
        <translation>Protection against editing</translation>
    </message>
    <message>
        <source>Contraseña</source>
        <translation>Password</translation>
    </message>
    <message>
        <source>Repetir contraseña</source>
        <translation>Repeat password</translation>
    </message>
</context>
<context>
    <name>VCCajaHerenciaTab</name>
    <message>
        <source>Dejar de heredar</source>
        <translation>Stop inheriting</translation>
    </message>
    <message>
        <source>Heredar</source>
        <translation>Inherit</translation>
    </message>
    <message>
        <source>Proyectos heredados:</source>
        <translation>Inherited projects:</translation>
    </message>
    <message>
        <source>Proyectos heredables:</source>
        <translation>Projects that can be inherited:</translation>
    </message>
</context>
<context>
    <name>VCCajaIdiomasTab</name>
    <message>
        <source>Idiomas seleccionados:</source>
        <translation>Chosen languages:</translation>
    </message>
    <message>
        <source>Idioma</source>
        <translation>Language</translation>
    </message>
    <message>
        <source>País</source>
        <translation>Country</translation>
    </message>
    <message>
        <source>&amp;Añadir</source>
        <translation>&amp;Add</translation>
    </message>
    <message>
        <source>&amp;Eliminar</source>
        <translation>&amp;Remove</translation>
    </message>
    <message>
        <source>&amp;Subir</source>
        <translation>Move &amp;up</translation>
    </message>
    <message>
        <source>&amp;Bajar</source>
        <translation>Move &amp;down</translation>
    </message>
</context>
<context>
    <name>VCDirSitioModel</name>
    <message>
        <source>Proyecto</source>
        <translation>Project</translation>
    </message>
    <message>
        <source>Versión</source>
        <translation>Version</translation>
    </message>
    <message>
        <source>Fecha / Hora</source>
        <translation>Date / Time</translation>
    </message>
    <message>
        <source>Historia</source>
        <translation>History</translation>
    </message>
</context>
<context>
    <name>VCDlgProyectoCarpetaPropiedades</name>
    <message>
        <source>Propiedades de carpeta</source>
        <translation>Folder properties</translation>
    </message>
    <message>
        <source>&amp;Quitar color</source>
        <translation>&amp;Clear colour</translation>
    </message>
    <message>
        <source>Nombre de la carpeta</source>
        <translation>Folder name</translation>
    </message>
    <message>
        <source>Selección de color del texto</source>
        <translation>Text colour</translation>
    </message>
    <message>
        <source>Icono de la carpeta</source>
        <translation>Folder icon</translation>
    </message>
</context>
<context>
    <name>VCDosDirModel</name>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Directorio</source>
        <translation>Folder</translation>
    </message>
    <message>
        <source>Tamaño</source>
        <translation>Size</translation>
    </message>
    <message>
        <source>Fecha modificación</source>
        <translation>Modified</translation>
    </message>
    <message>
        <source>%1 KB</source>
        <translation>%1 KB</translation>
    </message>
</context>
<context>
    <name>VCDosDirSelectDlg</name>
    <message>
        <source>Carpetas del servidor</source>
        <translation>Server folders</translation>
    </message>
    <message>
        <source>Crear directorio</source>
        <translation>Create folder</translation>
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
        <source>Nuevo directorio</source>
        <translation>New folder</translation>
    </message>
    <message>
        <source>Escriba el nombre del directorio que desea crear en &apos;%1&apos;</source>
        <translation>Type the name of the folder to create in &apos;%1&apos;</translation>
    </message>
    <message>
        <source>Nueva carpeta</source>
        <translation>New folder</translation>
    </message>
</context>
<context>
    <name>VCEstibadorModel</name>
    <message>
        <source>Proyecto</source>
        <translation>Project</translation>
    </message>
    <message>
        <source>Versión</source>
        <translation>Version</translation>
    </message>
    <message>
        <source>Solución</source>
        <translation>Solution</translation>
    </message>
    <message>
        <source>Usuario</source>
        <translation>User</translation>
    </message>
</context>
<context>
    <name>VCInspectorDibujosModel</name>
    <message>
        <source>Tamaño: %1x%2</source>
        <translation>Size: %1x%2</translation>
    </message>
    <message>
        <source>
Formato: %1</source>
        <translation>
Format: %1</translation>
    </message>
</context>
<context>
    <name>VCInspectorErroresModel</name>
    <message>
        <source>OK</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>No se han encontrado errores</source>
        <translation>No errors were found</translation>
    </message>
    <message>
        <source>Refrescar para buscar errores</source>
        <translation>Refresh to look for errors</translation>
    </message>
</context>
<context>
    <name>VCMapCajaHerenciaModel</name>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
</context>
<context>
    <name>VCNuevaSolucionCajasPage</name>
    <message>
        <source>Nombre del proyecto: %1</source>
        <translation>Project name: %1</translation>
    </message>
</context>
<context>
    <name>VCNuevaSolucionCajasSharedPage</name>
    <message>
        <source>Proyectos heredables de soluciones compartidas:</source>
        <translation>Projects of shared solutions that can be inherited:</translation>
    </message>
</context>
<context>
    <name>VCNuevaSolucionFinPage</name>
    <message>
        <source>Pulse finalizar para crear la solución:</source>
        <translation>Press Finish to create the solution:</translation>
    </message>
    <message>
        <source>Generada con la plantilla: </source>
        <translation>From the template: </translation>
    </message>
    <message>
        <source>Nombre del proyecto de aplicación:</source>
        <translation>Name of the application project:</translation>
    </message>
    <message>
        <source>Nombre del proyecto de datos:</source>
        <translation>Name of the data project:</translation>
    </message>
</context>
<context>
    <name>VCNuevaSolucionIdiomasPage</name>
    <message>
        <source>Idiomas:</source>
        <translation>Languages:</translation>
    </message>
    <message>
        <source>Selección de nuevo idioma:</source>
        <translation>Language to add:</translation>
    </message>
</context>
<context>
    <name>VCNuevaSolucionInicioPage</name>
    <message>
        <source>Local</source>
        <translation>Local</translation>
    </message>
    <message>
        <source>Compartido</source>
        <translation>Shared</translation>
    </message>
    <message>
        <source>Estilos</source>
        <translation>Styles</translation>
    </message>
    <message>
        <source>Nombre:</source>
        <translation>Name:</translation>
    </message>
    <message>
        <source>Servidor:</source>
        <translation>Server:</translation>
    </message>
</context>
<context>
    <name>VCNuevaSolucionPlantillasPage</name>
    <message>
        <source>Solución vacía</source>
        <translation>Empty solution</translation>
    </message>
    <message>
        <source>Un proyecto de datos</source>
        <translation>A data project</translation>
    </message>
    <message>
        <source>Un proyecto de aplicación</source>
        <translation>An application project</translation>
    </message>
    <message>
        <source>Un proyecto de datos y otro de aplicación</source>
        <translation>A data project and an application project</translation>
    </message>
    <message>
        <source>Plantillas:</source>
        <translation>Templates:</translation>
    </message>
</context>
<context>
    <name>VCNuevaSolucionWizard</name>
    <message>
        <source>Asistente de nueva solución</source>
        <translation>New solution wizard</translation>
    </message>
</context>
<context>
    <name>VCSolucionScene</name>
    <message>
        <source>Herencia cancelada</source>
        <translation>Inheritance cancelled</translation>
    </message>
    <message>
        <source>Ha de soltar sobre un proyecto</source>
        <translation>Drop it on a project</translation>
    </message>
    <message>
        <source>El proyecto %1 ya hereda de %2</source>
        <translation>Project %1 already inherits from %2</translation>
    </message>
    <message>
        <source>El proyecto %2 hereda de %1
No se aceptan redundancias cíclicas</source>
        <translation>Project %2 inherits from %1
Circular inheritance is not allowed</translation>
    </message>
    <message>
        <source>Los proyectos de datos no puede heredar de los de aplicación</source>
        <translation>Data projects cannot inherit from application projects</translation>
    </message>
</context>
<context>
    <name>VCSolucionView</name>
    <message>
        <source>Esquema de solucion</source>
        <translation>Solution diagram</translation>
    </message>
    <message>
        <source>Soluciones compartidas</source>
        <translation>Shared solutions</translation>
    </message>
    <message>
        <source>Recalcular la escena</source>
        <translation>Lay out again</translation>
    </message>
    <message>
        <source>Filtrar herencia redundante</source>
        <translation>Hide redundant inheritance</translation>
    </message>
    <message>
        <source>Imprimir</source>
        <translation>Print</translation>
    </message>
    <message>
        <source>Imprimir a fichero</source>
        <translation>Print to file</translation>
    </message>
    <message>
        <source>Edición</source>
        <translation>Edit</translation>
    </message>
    <message>
        <source>Ver</source>
        <translation>View</translation>
    </message>
    <message>
        <source>Crear herencia</source>
        <translation>Create inheritance</translation>
    </message>
    <message>
        <source>Modo: %1</source>
        <translation>Mode: %1</translation>
    </message>
    <message>
        <source>%1%</source>
        <translation>%1%</translation>
    </message>
    <message>
        <source>Zoom</source>
        <translation>Zoom</translation>
    </message>
    <message>
        <source>Todos</source>
        <translation>All</translation>
    </message>
    <message>
        <source>Datos</source>
        <translation>Data</translation>
    </message>
    <message>
        <source>Aplicación</source>
        <translation>Application</translation>
    </message>
    <message>
        <source>Ver proyectos</source>
        <translation>Projects shown</translation>
    </message>
    <message>
        <source>On/Off la solución %1</source>
        <translation>Show or hide the solution %1</translation>
    </message>
    <message>
        <source>No se ha podido imprimir el esquema</source>
        <translation>The diagram could not be printed</translation>
    </message>
</context>
</TS>
