# Finds the sources of a folder by itself, so that two people who add files never meet in one list.
# The list goes through a file that CMake reads: only a changed CMake file makes moc look for new classes.
function(zelt_fuentes variable carpeta)
    file(GLOB_RECURSE fuentes CONFIGURE_DEPENDS ${carpeta}/*.cpp ${carpeta}/*.h ${carpeta}/*.qrc)
    string(MAKE_C_IDENTIFIER ${carpeta} nombre)
    file(CONFIGURE OUTPUT ${CMAKE_BINARY_DIR}/fuentes/${nombre}.cmake CONTENT "set(fuentes \"${fuentes}\")\n" @ONLY)
    include(${CMAKE_BINARY_DIR}/fuentes/${nombre}.cmake)
    set(${variable} ${fuentes} PARENT_SCOPE)
endfunction()

# zelt_biblioteca(Target folder libraries…): one of the shared libraries, without undefined symbols.
function(zelt_biblioteca objetivo carpeta)
    zelt_fuentes(fuentes ${CMAKE_SOURCE_DIR}/${carpeta})
    file(GLOB recursos CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/resources/${carpeta}/*.qrc)
    if(NOT fuentes)
        return()
    endif()
    add_library(${objetivo} SHARED ${fuentes} ${recursos})
    target_include_directories(${objetivo} PUBLIC ${CMAKE_SOURCE_DIR}/${carpeta} ${CMAKE_SOURCE_DIR}/comun)
    target_link_libraries(${objetivo} PUBLIC ${ARGN})
    target_link_options(${objetivo} PRIVATE -Wl,--no-undefined)
endfunction()
